import { loc } from '@/core/localisation';

/** Enough to tell an address from a name or a phone number in the wrong field. */
export const findEmailFault = (email: unknown) =>
  email && !String(email).includes('@')
    ? loc.t('forgot_password_error_invalid_email_address')
    : undefined;
