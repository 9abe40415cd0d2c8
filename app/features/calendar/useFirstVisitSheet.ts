import { useFocusEffect } from '@react-navigation/native';
import { getDefaultStore } from 'jotai';

import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { showFirstVisitSheetAtom } from '../startGuide/shared/atoms';

/** Lets the calendar show the new visit first. */
const DELAY = 3000;

function showFirstVisitSheet() {
  const store = getDefaultStore();
  if (!store.get(showFirstVisitSheetAtom)) return;
  store.set(showFirstVisitSheetAtom, false);
  showBottomSheet({ sheetId: SHEETS_IDS.FIRST_VISIT, delay: DELAY });
}

/** The guided first visit ends on its return to the calendar. */
export const useFirstVisitSheet = () => useFocusEffect(showFirstVisitSheet);
