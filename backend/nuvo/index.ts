import type { Routes } from '../http/router';
import { accountRoutes } from './account';
import { aiNoteRoutes } from './aiNotes';
import { alertRoutes } from './alerts';
import { appointmentRoutes } from './appointments';
import { blockRoutes } from './blocks';
import { calendarRoutes } from './calendar';
import { consultationChannelRoutes } from './consultationChannels';
import { contactsImportRoutes } from './contactsImport';
import { conversationCardRoutes } from './conversationCards';
import { conversationListRoutes } from './conversationLists';
import { conversationRoutes } from './conversations';
import { episodeRoutes } from './episodes';
import { notificationRoutes } from './notifications';
import { patientFileRoutes } from './patientFiles';
import { patientRoutes } from './patients';
import { patientVisitRoutes } from './patientVisits';
import { paymentRoutes } from './payments';
import { referenceRoutes } from './reference';
import { reminderRoutes } from './reminders';
import { roomRoutes } from './rooms';
import { scheduleRoutes } from './schedules';
import { serviceRoutes } from './services';
import { startGuideRoutes } from './startGuide';
import { templateRoutes } from './templates';
import { voucherRoutes } from './vouchers';
import { workPeriodRoutes } from './workPeriods';

export { openFileRoutes as nuvoOpen } from './files';

/** The practice-management API. */
export const nuvo: Routes = {
  ...accountRoutes,
  ...aiNoteRoutes,
  ...alertRoutes,
  ...appointmentRoutes,
  ...blockRoutes,
  ...calendarRoutes,
  ...consultationChannelRoutes,
  ...contactsImportRoutes,
  ...conversationCardRoutes,
  ...conversationListRoutes,
  ...conversationRoutes,
  ...episodeRoutes,
  ...notificationRoutes,
  ...patientFileRoutes,
  ...patientRoutes,
  ...patientVisitRoutes,
  ...paymentRoutes,
  ...referenceRoutes,
  ...reminderRoutes,
  ...roomRoutes,
  ...scheduleRoutes,
  ...serviceRoutes,
  ...startGuideRoutes,
  ...templateRoutes,
  ...voucherRoutes,
  ...workPeriodRoutes,
};
