/*
 * Shows one holiday in a bottom sheet, with a button to delete it. The whole record travels in the
 * sheet's payload, so nothing is fetched here, and the details mount only when that payload holds
 * a holiday.
 */
import type { SheetProps } from '@/components/sheets/registry';

import type { HolidayRecord } from '../../requests/types';
import { EventDetails } from '../details/EventDetails';
import { EventSheet } from '../EventSheet';
import { useHolidayDetails } from './useHolidayDetails';

declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    HOLIDAY: { holiday: HolidayRecord };
  }
}

export function HolidaySheet({ sheetId, payload }: SheetProps<'HOLIDAY'>) {
  return (
    <EventSheet id={sheetId}>
      {payload?.holiday && <HolidayDetails holiday={payload.holiday} />}
    </EventSheet>
  );
}

function HolidayDetails({ holiday }: { holiday: HolidayRecord }) {
  const { deleteHoliday, ...details } = useHolidayDetails(holiday);
  return <EventDetails {...details} onPressDelete={deleteHoliday} />;
}
