export type NetworkState = { isConnected: boolean; type: string };

/** Tells when the browser goes online or offline; the returned function stops that. */
export function onNetworkState(listener: (state: NetworkState) => void): () => void {
  const tell = () =>
    listener({ isConnected: navigator.onLine, type: navigator.onLine ? 'UNKNOWN' : 'NONE' });
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
