export { EXTRA_FEATURES, useCheckFeatureActivation } from './useCheckFeatureActivation';
