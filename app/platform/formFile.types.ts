/** A file as one field of a form. */
export type FormFile = { field: string; path: string; type: string; fileName: string };
