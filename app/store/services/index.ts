export * as queries from './queries';
/**
 * Empty, but importers still find `mutations` beside `queries`.
 */
export const mutations = {};
