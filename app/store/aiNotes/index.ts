export * as mutations from './mutations';
export * as queries from './queries';
