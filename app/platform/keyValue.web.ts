/** Plain settings that aren't secret. */
export const keyValue = {
  async getItem(key: string): Promise<string | null> {
    return localStorage.getItem(key);
  },
  // Being async, it turns an error of `localStorage`, as when it is full, into a rejected promise.
  async setItem(key: string, value: string): Promise<void> {
    localStorage.setItem(key, value);
  },
  async removeItem(key: string): Promise<void> {
    localStorage.removeItem(key);
  },
};
