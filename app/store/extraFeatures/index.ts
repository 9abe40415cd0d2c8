export * as queries from './queries';
export { EXTRA_FEATURES, useCheckFeatureActivation } from './useCheckFeatureActivation';
