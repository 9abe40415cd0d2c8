/*
 * Gathers the user documents and their local resolvers in one object.
 */
import * as mutations from './mutations';
import * as queries from './queries';
import { mutationResolvers } from './resolvers';

export const userStore = { queries, mutations, mutationResolvers };
