export type Secrets = Record<string, string | undefined>;

export const ERROR_MESSAGES = { BIOMETRIC_PROMPT_CANCELLED: 'The biometric prompt was cancelled' };

/** Named records of secrets. A prompt that the user cancels rejects with the message above. */
export type SecureStorage = {
  setSecrets(key: string, secrets: Secrets, withBiometric?: boolean): Promise<void>;
  getSecrets<Stored extends Secrets>(
    key: string,
    withBiometric?: boolean,
    promptTitle?: string,
    promptCancel?: string,
  ): Promise<Stored | undefined>;
  hasSecrets(key: string): Promise<boolean>;
  deleteSecrets(key: string): Promise<void>;
  isBiometrySupported(): Promise<boolean>;
  /** Whether the user passed. */
  biometricPrompt(promptTitle: string, promptCancel: string): Promise<boolean>;
};

/** The store's name in browsers, where other windows of the app share it. */
export const SECRETS_ID = 'secure';
