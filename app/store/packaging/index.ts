export { FEATURES } from './packages';
export * as queries from './queries';
export { usePackaging } from './usePackaging';
