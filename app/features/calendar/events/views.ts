/** The views between which the events' sheets switch; each is found by its name. */
export const BLOCK_DETAILS = 'BLOCK_DETAILS';
export const BLOCK_FORM = 'BLOCK_FORM';
export const REMINDER_DETAILS = 'REMINDER_DETAILS';
export const REMINDER_FORM = 'REMINDER_FORM';
export const REMINDER_FORM_FIELDS = 'REMINDER_FORM_FIELDS';
export const SELECT_PATIENT_LIST = 'SELECT_PATIENT_LIST';
