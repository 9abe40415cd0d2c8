import { find } from '../http/checks';
import type { Routes } from '../http/router';
import { standIn } from '../outside/pages';
import { graphql } from './graphql';
import { paymentsOnboarding } from './paymentsOnboarding';
import { reviewRoutes } from './reviews';

export const marketplace: Routes = {
  'POST /api/graphql': graphql,
  ...reviewRoutes,
};

/** What patients see of the doctor. */
export const marketplacePages: Routes = {
  ...paymentsOnboarding,
  /** The terms, whose address each market words in its own language. */
  'GET /{page}': ({ params }) =>
    standIn(String(params.page), 'The local back end has this page in place of the real one.'),
  'GET /doctor/{id}': ({ data, params }) => {
    const { name, specialityName } = find(data.doctors, params.id, 'Doctor');
    return standIn(name, `${specialityName} · public profile`);
  },
};
