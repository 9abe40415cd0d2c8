import type { TypePatchers } from '../link/shape';

export const typePatchers: TypePatchers = {
  /** What the server leaves out has a meaning here, which null doesn't have. */
  PaymentsProfile: (answer) => ({
    accountType: 'none',
    marketplacePaymentAccountCanOnboard: false,
    ...answer,
  }),
  /** The answer has no id of its own. */
  PaymentAvailable: (answer) => ({ id: 1, ...answer }),
};
