/** Phones read codes by themselves. */
export async function prepareQrScanner(): Promise<void> {}
