import * as mutations from './mutations';
import * as queries from './queries';
import { mutationResolvers } from './resolvers';

/** The store of the client-only fields that every request and sign-in relies on. */
export const generalStore = { queries, mutations, mutationResolvers };
