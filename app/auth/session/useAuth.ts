import { useState } from 'react';

import { sendSessionBeat } from './heartbeat';
import { type LoginArguments, type ProviderKey, providers } from './providers';

interface LoginState {
  loading: boolean;
  error?: unknown;
}

export type LoginAction = (args: LoginArguments) => Promise<{ data: { token: string } }>;

/** A screen's login through one of the providers. */
export function useAuth(providerKey: ProviderKey) {
  const [{ loading, error }, setState] = useState<LoginState>({ loading: false });

  const loginAction: LoginAction = async (args) => {
    setState({ loading: true });
    const data = await runProvider(providerKey, args).catch((failure) => {
      setState({ loading: false, error: failure });
      throw failure;
    });
    setState({ loading: false });
    await sendSessionBeat();
    return { data };
  };

  return { loginAction, loading, error };
}

async function runProvider(providerKey: ProviderKey, args: LoginArguments) {
  const provider = providers[providerKey];
  if (!provider) throw new Error('Provider not available');
  return provider(args);
}
