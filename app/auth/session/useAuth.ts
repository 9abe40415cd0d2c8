/*
 * Runs a login through the chosen provider and reports its progress as state. The hook feeds that
 * state to a screen; without a setter the action works silently. A failure is both reported and
 * thrown again.
 */
import { useState } from 'react';

import { sendSessionBeat } from './heartbeat';
import { type LoginArguments, type ProviderKey, providers } from './providers';

interface LoginState {
  loading: boolean;
  error?: unknown;
}

export type LoginAction = (args: LoginArguments) => Promise<{ data: { token: string } }>;

/** The login through one of the providers, which tells how it goes. */
export function createLoginAction(
  providerKey: ProviderKey,
  setState: (state: LoginState) => void = () => undefined,
): LoginAction {
  return async (args) => {
    // The new object has no error, which clears that of an earlier attempt.
    setState({ loading: true });
    const data = await runProvider(providerKey, args).catch((failure) => {
      setState({ loading: false, error: failure });
      throw failure;
    });
    setState({ loading: false });
    await sendSessionBeat();
    return { data };
  };
}

/** The same for a screen that shows how it goes. */
export function useAuth(providerKey: ProviderKey) {
  const [{ loading, error }, setState] = useState<LoginState>({ loading: false });
  return { loginAction: createLoginAction(providerKey, setState), loading, error };
}

/**
 * Being async, it turns a missing provider into a rejection, which the caller's catch needs to end
 * the loading state.
 */
async function runProvider(providerKey: ProviderKey, args: LoginArguments) {
  const provider = providers[providerKey];
  if (!provider) throw new Error('Provider not available');
  return provider(args);
}
