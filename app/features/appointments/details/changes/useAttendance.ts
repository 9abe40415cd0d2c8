import { useRef, useState } from 'react';

import { useMutation } from '@/store';
import { UPDATE_ATTENDANCE } from '@/store/appointments/mutations';
import type { Appointment } from '@/store/appointments/types';

import { takeBack } from './takeBack';
import { updateVisit } from './updateVisit';

/**
 * The mark as it was pressed last, before the server has answered. Of quick presses one is sent at a time,
 * and the last one in any case: sent side by side, an earlier one may win.
 */
export function useAttendance({ id, start, attendance }: Appointment, onRefused: () => void) {
  const { action: updateAttendance } = useMutation(UPDATE_ATTENDANCE);
  const [pressed, setPressed] = useState<number>();
  const waiting = useRef<number>(undefined);
  const isSending = useRef(false);

  const send = (attendanceStatus: number) =>
    updateAttendance({
      variables: { appointmentId: id, attendanceStatus, date: start ?? '' },
      update: (cache, { data }) =>
        updateVisit(cache, id, { attendance: data?.updateAttendance?.attendance }),
    }).catch(takeBack(onRefused));

  async function mark(status: number) {
    setPressed(status);
    waiting.current = status;
    if (isSending.current) return;
    isSending.current = true;
    while (waiting.current !== undefined) {
      const next = waiting.current;
      waiting.current = undefined;
      await send(next);
    }
    isSending.current = false;
    setPressed(undefined);
  }

  return { attendance: pressed ?? attendance, mark };
}
