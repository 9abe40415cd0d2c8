import type { AccountScreens } from './screens/account';
import type { AppointmentScreens } from './screens/appointments';
import type { GrowthScreens } from './screens/growth';
import type { MessageScreens } from './screens/messages';
import type { PatientScreens } from './screens/patients';
import type { RecordScreens } from './screens/records';
import type { ScheduleScreens } from './screens/schedules';
import type { SecurityScreens } from './screens/security';
import type { ShellScreens } from './screens/shell';

/** Every screen of the app with what it is opened with: its component gets these as its props. */
export interface ScreenParams
  extends ShellScreens,
    SecurityScreens,
    AppointmentScreens,
    PatientScreens,
    MessageScreens,
    ScheduleScreens,
    RecordScreens,
    AccountScreens,
    GrowthScreens {}

export type ScreenKey = keyof ScreenParams;

/** What follows the key when a screen is opened: nothing, where all its parameters are optional. */
export type Opening<Key extends ScreenKey> =
  Record<string, never> extends ScreenParams[Key]
    ? [params?: ScreenParams[Key]]
    : [params: ScreenParams[Key]];
