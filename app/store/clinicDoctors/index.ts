/*
 * Bundles the clinic doctors' queries into one object for importers.
 */
import * as queries from './queries';

export const clinicDoctorsStore = { queries };
