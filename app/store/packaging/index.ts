export { FEATURES } from './packages';
export { usePackaging } from './usePackaging';
