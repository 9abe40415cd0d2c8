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

/** A damaged record counts as none, so that a new login can replace it. */
export function parseSecrets<Stored extends Secrets>(text: string | null): Stored | undefined {
  try {
    return JSON.parse(text ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** The store's name in browsers, where other windows of the app share it. */
export const SECRETS_ID = 'secure';
