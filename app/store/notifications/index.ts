/*
 * Puts the notification queries, mutations and client resolvers under one object.
 */
import * as mutations from './mutations';
import * as queries from './queries';
import { mutationResolvers } from './resolvers';

export const notificationsStore = { queries, mutations, mutationResolvers };
