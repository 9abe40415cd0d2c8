import { loc } from '@/core/localisation';
import { hasUnsavedTexts } from '@/core/unsavedTexts';
import { findUnsaved } from '@/navigation/leaving';
import { showAlert } from '@/platform/alert';

/** A logout deletes what was typed and has not reached the server, wherever it is kept. */
export function askToLogOut(logOut: () => void) {
  if (!hasUnsavedTexts() && !findUnsaved(() => true)) return logOut();
  showAlert('', loc.t('logout_loses_texts'), [
    {
      text: loc.t('doctor_app_calendar_details_online_booking_allow_save_modal_cta_keep_editing'),
      style: 'cancel',
    },
    { text: loc.t('Salir_menu'), style: 'destructive', onPress: logOut },
  ]);
}
