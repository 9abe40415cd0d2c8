import { loc } from '@/core/localisation';
import { isAnythingUnsaved } from '@/core/unsaved';
import { showAlert } from '@/platform/alert';

/** A logout deletes what has not reached the server, wherever it is. */
export function askToLogOut(logOut: () => void) {
  if (!isAnythingUnsaved()) return logOut();
  showAlert('', loc.t('logout_loses_texts'), [
    {
      text: loc.t('doctor_app_calendar_details_online_booking_allow_save_modal_cta_keep_editing'),
      style: 'cancel',
    },
    { text: loc.t('Salir_menu'), style: 'destructive', onPress: logOut },
  ]);
}
