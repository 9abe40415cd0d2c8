/** Browsers turn pages as their user likes. */
export async function lockToPortrait(): Promise<void> {}
