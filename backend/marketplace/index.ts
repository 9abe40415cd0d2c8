import { find } from '../http/checks';
import type { Routes } from '../http/router';
import { standIn } from '../outside/pages';
import { graphql } from './graphql';

export const marketplace: Routes = {
  'POST /api/graphql': graphql,
  'GET /api/v3/facilities/{id}/workers/permissions/me': () => ({
    assigned_permissions: ['opinions-management'],
  }),
};

/** What patients see of the doctor. */
export const marketplacePages: Routes = {
  'GET /doctor/{id}': ({ data, params }) => {
    const { name, specialityName } = find(data.doctors, params.id, 'Doctor');
    return standIn(name, `${specialityName} · public profile`);
  },
};
