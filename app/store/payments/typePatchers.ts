import type { TypePatchers } from '../link/shape';

/** The answer has no id of its own. */
export const typePatchers: TypePatchers = {
  PaymentAvailable: (answer) => ({ id: 1, ...answer }),
};
