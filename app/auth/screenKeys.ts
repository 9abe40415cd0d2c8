/**
 * Holds the keys of the login screen and QR reader.
 */
export const SCREEN_KEY_LOGIN_SCREEN = 'loginScreen';
export const SCREEN_KEY_READ_QR = 'readQR';
