import type { Routes } from '../http/router';
import { graphql } from './graphql';

export const marketplace: Routes = {
  'POST /api/graphql': graphql,
  'GET /api/v3/facilities/{id}/workers/permissions/me': () => ({
    assigned_permissions: ['opinions-management'],
  }),
};
