/** A server may leave out any field: what it leaves out is null. */
export type Nullable<Fields> = { [Name in keyof Fields]: Fields[Name] | null };
