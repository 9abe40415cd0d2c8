/*
 * Names the outer navigators and the screens that belong to no single feature, and types what each
 * is opened with. Navigators take a `Nested` target, which can name a screen inside them and its
 * parameters.
 */
import type { Nested, NoParams } from '../params';

export const LAUNCH_SCREEN_KEY = 'launchScreen';
export const LOGGED_IN_SCREEN_STACK_KEY = 'LoggedIn';
export const LOGGED_OUT_SCREEN_STACK_KEY = 'LoggedOut';
export const GLOBAL_MODAL_STACK = 'GlobalModalStack';
export const DEVELOPMENT_SCREEN = 'DEVELOPMENT_SCREEN';
/**
 * `declaredBy` in `tree.ts` puts this under `LoggedIn`, the tab bar under this and the calendar
 * under the tab bar; a change of that nesting has to be made there too.
 */
export const STACK_MAIN = 'Main';
export const TAB_NAVIGATOR = 'TAB_NAVIGATOR';
export const SCREEN_KEY_CALENDAR = 'calendarScreen';
export const DAILY_REPORT_MODAL_SCREEN_KEY = 'dailyDigestReportScreen';
export const SCREEN_KEY_LOGIN_SCREEN = 'loginScreen';
export const SCREEN_KEY_READ_QR = 'readQR';
export const SELECT_DOCTOR_SCREEN = 'selectDoctorScreen';
export const CLINIC_SELECT_DOCTOR_SCREEN = 'clinicSelectDoctorScreen';
export const MOBILE_QUICK_ASSISTANCE_MODAL_KEY = 'MOBILE_QUICK_ASSISTANCE_MODAL';
export const UPGRADE_WALL_SCREEN_KEY = 'upgradeWallScreen';

/**
 * `ScreenParams` extends this along with the other maps, so a name declared in two of them with
 * different parameters fails to compile.
 */
export interface ShellScreens {
  [LAUNCH_SCREEN_KEY]: NoParams;
  [LOGGED_IN_SCREEN_STACK_KEY]: Nested;
  [LOGGED_OUT_SCREEN_STACK_KEY]: Nested;
  [GLOBAL_MODAL_STACK]: Nested;
  [DEVELOPMENT_SCREEN]: NoParams;
  [STACK_MAIN]: Nested;
  [TAB_NAVIGATOR]: Nested;
  [SCREEN_KEY_CALENDAR]: NoParams;
  [DAILY_REPORT_MODAL_SCREEN_KEY]: NoParams;
  [SCREEN_KEY_LOGIN_SCREEN]: NoParams;
  [SCREEN_KEY_READ_QR]: NoParams;
  [SELECT_DOCTOR_SCREEN]: NoParams;
  [CLINIC_SELECT_DOCTOR_SCREEN]: NoParams;
  /** The token says for whom photos are sent, and where to. */
  [MOBILE_QUICK_ASSISTANCE_MODAL_KEY]: { token?: string; env?: string };
  [UPGRADE_WALL_SCREEN_KEY]: NoParams;
}
