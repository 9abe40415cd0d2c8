/*
 * Explains in an alert why a refused permission is needed, with texts chosen by what was refused,
 * and offers the way to the app's settings.
 */
import { loc } from '@/core/localisation';
import { showAlert } from '@/platform/alert';
import { hasAppSettings, openAppSettings } from '@/platform/links';

const texts = {
  camera: [
    'doctors_app_manage_permissions_for_camera_title',
    'doctors_app_manage_permissions_for_camera_desc',
  ],
  call: [
    'online_consultation_videocall_doctor_error_message_stream_title',
    'online_consultation_waiting_room_doctor_waiting_check_camera_microphone_descr',
  ],
} as const;

/** The system asks only once or twice: then the way leads through its settings. */
export function explainRefusal(of: keyof typeof texts) {
  const [title, description] = texts[of];
  const leave = {
    text: loc.t('doctors_app_manage_permissions_secondary_action'),
    style: 'cancel',
  } as const;
  const allow = {
    text: loc.t('doctors_app_manage_permissions_main_action'),
    onPress: openAppSettings,
  };
  // Where no settings can be opened, as the platform tells, the alert has just the button to
  // leave.
  showAlert(loc.t(title), loc.t(description), hasAppSettings ? [allow, leave] : [leave]);
}
