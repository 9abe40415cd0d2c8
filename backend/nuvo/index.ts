import type { Routes } from '../http/router';
import { accountRoutes } from './account';
import { calendarRoutes } from './calendar';
import { scheduleRoutes } from './schedules';

/** The practice-management API. */
export const nuvo: Routes = {
  ...accountRoutes,
  ...scheduleRoutes,
  ...calendarRoutes,
};
