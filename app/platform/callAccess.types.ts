export type AccessTo = 'camera' | 'microphone';

/** What Android shows to a user who has refused before. */
export interface Rationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}
