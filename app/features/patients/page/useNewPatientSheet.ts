import { useFocusEffect } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useCallback } from 'react';

import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { showNewPatientSheetAtom } from '@/features/startGuide/shared/atoms';

/** Lets the page show the new patient first. */
const DELAY = 2000;

declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    NEW_PATIENT: { patientName: string };
  }
}

/** The guided first patient ends on their page, once it knows the name. */
export function useNewPatientSheet(patientName: string) {
  const [isOwed, setIsOwed] = useAtom(showNewPatientSheetAtom);
  useFocusEffect(
    useCallback(() => {
      if (!isOwed || !patientName) return;
      setIsOwed(false);
      showBottomSheet({ sheetId: SHEETS_IDS.NEW_PATIENT, payload: { patientName }, delay: DELAY });
    }, [isOwed, setIsOwed, patientName]),
  );
}
