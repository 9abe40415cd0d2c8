/** Phones read the error out as it appears; browsers also say it of the input itself. */
export const markInvalid = (error?: string): object => ({ 'aria-invalid': Boolean(error) });
