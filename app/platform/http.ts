export const NETWORK_REQUEST_FAILED = 'Network request failed';

/** What may be reported of an address: its query can hold the name of a patient searched for. */
export const withoutQuery = (address: string) => address.replace(/[?#].*/s, '');

/**
 * `fetch` that words an unreachable server alike on every platform, and leaves
 * the content type of a form to the platform, which alone knows its boundary.
 */
export async function httpFetch(address: string, init: RequestInit = {}): Promise<Response> {
  const headers = new Headers(init.headers);
  if (init.body instanceof FormData) headers.delete('content-type');
  try {
    return await fetch(address, { ...init, headers });
  } catch (error) {
    if (init.signal?.aborted) throw error;
    throw new TypeError(NETWORK_REQUEST_FAILED, { cause: error });
  }
}
