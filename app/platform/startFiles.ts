/** Phones have all of their code when they start. */
export const startFiles = Promise.resolve();
