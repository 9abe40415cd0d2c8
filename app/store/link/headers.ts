/**
 * Header names shared by both ends of the link chain: `authLink` sets these four, and
 * `customFetch` reads three back to find the host.
 */
export const apiEnvironmentHeader = 'x-environment';
export const countryCodeHeader = 'x-country-code';
export const countryIdHeader = 'x-country-id';
export const testVortaNameHeader = 'test-vorta-name';

export const authenticateErrorHeader = 'x-authenticate-error';
export const HEADERS_USER_NOT_FOUND_LOGOUT_ERROR = 'user-not-found';
export const HEADERS_UNAUTHORIZED_UNEXPECTED_ERROR = 'unexpected-error';
export const USER_NOT_FOUND_IN_SAAS_ERROR_MESSAGE = 'User not found in SAAS';
