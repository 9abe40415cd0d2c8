/**
 * Browsers have no native driver, so animations run in JavaScript.
 */
export const useNativeDriver = false;
