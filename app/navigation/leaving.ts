import { NavigationRouteContext, useNavigation, usePreventRemove } from '@react-navigation/native';
import { atom, getDefaultStore } from 'jotai';
import { useContext, useEffect } from 'react';

import { loc } from '@/core/localisation';
import { isAnythingWaiting, listUnsaved } from '@/core/unsaved';
import { showAlert } from '@/platform/alert';

interface Screen {
  key: string;
  name: string;
}

/** Those that hold what would be lost with them; a screen stands here once for each of its forms. */
const unsavedAtom = atom<readonly { screen: Screen }[]>([]);
listUnsaved(atom((get) => get(unsavedAtom).map(() => 'waiting')));
const store = getDefaultStore();

export const findUnsaved = (test: (screen: Screen) => boolean) =>
  store.get(unsavedAtom).some(({ screen }) => test(screen));

/** Has the user decide first, where what they typed would be lost. */
const askToDiscard = (discard: () => void) =>
  showAlert(
    loc.t('doctor_app_calendar_details_online_booking_allow_save_modal_header'),
    loc.t('doctor_app_calendar_details_online_booking_allow_save_modal_descr'),
    [
      {
        text: loc.t('doctor_app_calendar_details_online_booking_allow_save_modal_cta_keep_editing'),
        style: 'cancel',
      },
      {
        text: loc.t('mobile_delete_schedule_lightbox_cta_discard_changes'),
        style: 'destructive',
        onPress: discard,
      },
    ],
  );

/** For what ends all screens at once, as another doctor does. */
export const askBeforeLeavingAll = (leave: () => void) =>
  isAnythingWaiting() ? askToDiscard(leave) : leave();

/** What becomes of a move that would close something unsaved. */
let rule: 'asks' | 'goes' | 'stays' = 'asks';

function move(by: typeof rule, go: () => void) {
  rule = by;
  try {
    go();
  } finally {
    rule = 'asks';
  }
}

/** For moves that nobody has chosen, as the end of a session: there is nothing to decide. */
export const withoutQuestion = (go: () => void) => move('goes', go);

let hasStayed = false;

/** For moves that nobody needs: gives false where something unsaved has held them up. */
export function unlessUnsaved(go: () => void) {
  hasStayed = false;
  move('stays', go);
  return !hasStayed;
}

/**
 * While true, nothing closes this screen without a question: no button, gesture or key, and no message or
 * link that leads elsewhere.
 */
export function useLeaveQuestion(
  isUnsaved: boolean,
  form?: { hasChanges: () => boolean; discard: () => void },
) {
  const screen = useContext(NavigationRouteContext);
  const navigation = useNavigation();

  useEffect(() => {
    if (!isUnsaved || !screen) return;
    const entry = { screen };
    store.set(unsavedAtom, (all) => [...all, entry]);
    return () => store.set(unsavedAtom, (all) => all.filter((each) => each !== entry));
  }, [isUnsaved, screen]);

  usePreventRemove(isUnsaved, ({ data }) => {
    const leave = () => navigation.dispatch(data.action);
    if (rule === 'goes' || form?.hasChanges() === false) return leave();
    if (rule === 'stays') {
      hasStayed = true;
      return;
    }
    askToDiscard(() => {
      form?.discard();
      leave();
    });
  });
}
