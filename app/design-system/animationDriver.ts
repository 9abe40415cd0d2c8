/** The platform moves and fades views by itself, without the app's logic. */
export const useNativeDriver = true;
