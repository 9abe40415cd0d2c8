import type { DataField, DataValues } from './fields';

export type FormValues = Record<string, unknown>;

function toText(field: DataField, value: unknown): string {
  const isNothing = value === 0 && field.type === 'select' && field.hasNothing;
  return value === null || value === undefined || value === false || isNothing ? '' : String(value);
}

/** The form begins with texts; a control that is pressed leaves a value of its own type. */
export const getFormValues = (fields: readonly DataField[], patient: DataValues): FormValues =>
  Object.fromEntries(fields.map((field) => [field.id, toText(field, patient[field.id])]));

/** Only this is sent, so that what others have changed meanwhile stays. */
export const getChanges = (values: FormValues, before: FormValues): FormValues =>
  Object.fromEntries(Object.entries(values).filter(([id, value]) => value !== before[id]));
