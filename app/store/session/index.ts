export * as mutations from './mutations';
