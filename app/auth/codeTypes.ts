import { settings } from '@/platform/settings';

/** The kinds of code that the token endpoint exchanges. */
export const CODE_TYPE = {
  qrCode: 'qrCode',
  authorizationCode: 'authorizationType',
  refreshToken: 'refreshToken',
} as const;

export type CodeType = (typeof CODE_TYPE)[keyof typeof CODE_TYPE];

/** How each code is sent, and the name under which analytics knows the login. */
export const VALUES_FOR_CODE_TYPE: Record<
  CodeType,
  { grantType: string; label: string; codeKey: string }
> = {
  qrCode: { grantType: settings.qrGrantType, label: 'sso-qr', codeKey: 'user_code' },
  authorizationType: { grantType: 'authorization_code', label: 'sso', codeKey: 'code' },
  refreshToken: { grantType: 'refresh_token', label: 'sso-refresh', codeKey: 'refresh_token' },
};
