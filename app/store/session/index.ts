import * as mutations from './mutations';

export const sessionStore = { mutations };
