import { addNetworkStateListener } from 'expo-network';

export type NetworkState = { isConnected: boolean; type: string };

/** Tells each change of the network; the returned function stops that. */
export function onNetworkState(listener: (state: NetworkState) => void): () => void {
  const subscription = addNetworkStateListener(({ isConnected, type }) =>
    listener({ isConnected: Boolean(isConnected), type: type ?? 'UNKNOWN' }),
  );
  return () => subscription.remove();
}
