/** Names of the storage entries that hold the token set and the PIN. */
export const AUTH_TOKENS = 'AUTH_TOKENS';
export const AUTH_WITH_PINCODE = 'AUTH_WITH_PINCODE';
export const AUTH_WITH_BIOMETRIC = 'AUTH_WITH_BIOMETRIC';
export const PIN_CODE = 'PIN_CODE';

export const TOKEN_TYPE = 'Bearer';
export const SSO_TOKEN_PATH = '/oauth/v2/token';
