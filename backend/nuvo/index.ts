import type { Routes } from '../http/router';
import { accountRoutes } from './account';
import { appointmentRoutes } from './appointments';
import { blockRoutes } from './blocks';
import { calendarRoutes } from './calendar';
import { contactsImportRoutes } from './contactsImport';
import { notificationRoutes } from './notifications';
import { patientRoutes } from './patients';
import { patientVisitRoutes } from './patientVisits';
import { paymentRoutes } from './payments';
import { referenceRoutes } from './reference';
import { reminderRoutes } from './reminders';
import { scheduleRoutes } from './schedules';
import { serviceRoutes } from './services';
import { workPeriodRoutes } from './workPeriods';

export { openFileRoutes as nuvoOpen } from './files';

/** The practice-management API. */
export const nuvo: Routes = {
  ...accountRoutes,
  ...appointmentRoutes,
  ...blockRoutes,
  ...calendarRoutes,
  ...contactsImportRoutes,
  ...notificationRoutes,
  ...patientRoutes,
  ...patientVisitRoutes,
  ...paymentRoutes,
  ...referenceRoutes,
  ...reminderRoutes,
  ...scheduleRoutes,
  ...serviceRoutes,
  ...workPeriodRoutes,
};
