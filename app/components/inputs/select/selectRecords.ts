import type { SelectValueItemProps } from './SelectValueItem';

/** How a list of records is read: which field holds the value and which one the label. */
export interface RecordReading<Item extends object, Field extends keyof Item> {
  data?: readonly Item[];
  value?: Item[Field] | null;
  itemValueField?: Field;
  itemLabelField?: string;
  /** Read where the first label is empty. */
  fallbackItemLabelField?: string;
  labelExtractor?: (item: Item, field: string) => string;
}

/** The field that holds the value unless the caller names another one. */
export type DefaultField<Item> = 'id' & keyof Item;

export const readField = (item: object, field: PropertyKey | undefined): unknown =>
  field === undefined ? undefined : (item as Record<PropertyKey, unknown>)[field];

export function findRecord<Item extends object>(
  data: readonly Item[],
  value: unknown,
  field: PropertyKey,
): Item | undefined {
  return data.find((item) => readField(item, field) === value);
}

export const asDisplay = (item: object) => item as SelectValueItemProps;
