import { CODE_TYPE } from '../codeTypes';
import { readQrLoginCode } from '../qrLogin/qrLoginCode';
import { handleSSOToken } from '../tokenExchange';

export const PROVIDER_KEYS = {
  emailPassword: 'emailPassword',
  ssoAuthToken: 'ssoAuthToken',
  qrCode: 'qrCode',
  ssoQRCodeProvider: 'ssoQRCodeProvider',
} as const;

export type ProviderKey = (typeof PROVIDER_KEYS)[keyof typeof PROVIDER_KEYS];

export interface LoginArguments {
  /** The authorisation code of the browser login. */
  code?: string;
  /** The whole text of a login QR code. */
  qrCodeData?: string;
}

type Provider = (args: LoginArguments) => Promise<{ token: string }>;

/** The ways to log in; the other keys have none. */
export const providers: Partial<Record<ProviderKey, Provider>> = {
  ssoAuthToken: ({ code = '' }) => handleSSOToken({ codeType: CODE_TYPE.authorizationCode, code }),
  ssoQRCodeProvider: async ({ qrCodeData = '' }) =>
    handleSSOToken({ codeType: CODE_TYPE.qrCode, code: readQrLoginCode(qrCodeData).token }),
};
