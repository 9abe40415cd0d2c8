/** While true, colours that the palette doesn't know are reported on the console. */
export const isDevEnvironment: boolean = false;
