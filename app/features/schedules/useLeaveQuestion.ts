/*
 * Gives a form one way out, shared by the system's back and the function it returns, which the
 * caller attaches to its own back button. Without changes the screen closes at once; with changes
 * an alert asks first, and only its discard button closes the screen.
 */
import { loc } from '@/core/localisation';
import { useSystemBack } from '@/design-system/useSystemBack';
import { popScreen } from '@/navigation';
import { useHalfFilled } from '@/navigation/halfFilled';
import { showAlert } from '@/platform/alert';

/** The way back out of a form, which asks before changes are lost. */
export function useLeaveQuestion(isChanged: boolean) {
  function leave() {
    if (!isChanged) return popScreen();
    showAlert('', loc.t('mobile_delete_schedule_lightbox_are_you_sure'), [
      { text: loc.t('mobile_delete_schedule_lightbox_cta_continue_editing'), style: 'cancel' },
      {
        text: loc.t('mobile_delete_schedule_lightbox_cta_discard_changes'),
        style: 'destructive',
        onPress: popScreen,
      },
    ]);
  }
  // Both hooks get the flag anew at each render, so they follow the form as it goes from unchanged
  // to changed and back.
  useSystemBack(isChanged, leave);
  useHalfFilled(isChanged);
  return leave;
}
