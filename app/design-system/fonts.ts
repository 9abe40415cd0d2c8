/** The phone apps carry their fonts inside (app.json, plugin expo-font): nothing to load. */
export async function loadFonts(): Promise<void> {}
