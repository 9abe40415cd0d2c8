/*
 * Decides which entries the add menu offers and carries out each one. Reminders and blocks open a
 * bottom sheet at its form; visits open the appointment screen with a start time and a schedule.
 * The selected day and the guide's flag come from shared atoms, the schedules and the profile from
 * the store. Each action opens its target first and then calls closeMenu.
 */
import { useAtom, useAtomValue } from 'jotai';

import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { addDays, newDate, toServerTime } from '@/core/dates';
import { selectedDateAtom } from '@/features/calendar/shared/atoms';
import { showCreateVisitGuideAtom } from '@/features/startGuide/shared/atoms';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { BLOCK_FORM, REMINDER_FORM } from '../views';
import { getDateForEvent } from './getDateForEvent';

/** The guided first visit lies ahead, where there is room for it. */
const GUIDED_DAYS_AHEAD = 7;

export function useAddButtonLogic({ closeMenu }: { closeMenu: () => void }) {
  const [showCreateVisitGuide, setShowCreateVisitGuide] = useAtom(showCreateVisitGuideAtom);
  const selectedDate = useAtomValue(selectedDateAtom);
  const { profile } = useGetDoctor();
  const { schedules = [] } = useGetSchedules();
  const hasVideoToggle = useUnleashFeatureToggle(UNLEASH_REGISTRY.VideoConsultations);
  // A visit entry uses the first schedule of its kind in the list, even where there are several.
  const virtualSchedule = schedules.find(({ isVirtual }) => isVirtual);
  const physicalSchedule = schedules.find(({ isVirtual }) => !isVirtual);
  // Either the user's own setting or the feature toggle is enough.
  const hasVideo = profile.userSettings?.showVideoSettings || hasVideoToggle;

  function openAppointmentForm(scheduleId?: number) {
    // During the guide, 3 March as the selected day becomes 10 March.
    const day = showCreateVisitGuide ? addDays(selectedDate, GUIDED_DAYS_AHEAD) : selectedDate;
    // A plain day has no useful hour, so getDateForEvent adds the current one before the
    // conversion to server time: at 14:20 the form for 10 March starts at 14:20.
    openScreenWithPush(SCREEN_KEY_APPOINTMENT_FORM, {
      dateTime: toServerTime(newDate(getDateForEvent(day)).toDate()),
      scheduleId,
      showCreateVisitGuide,
    });
    // Opening a visit form ends the guide; the form still learns of it through the parameter
    // above.
    setShowCreateVisitGuide(false);
    closeMenu();
  }

  function openForm(sheetId: typeof SHEETS_IDS.BLOCK | typeof SHEETS_IDS.REMINDER, form: string) {
    showBottomSheet({ sheetId, payload: { initialRoute: form } });
    closeMenu();
  }

  // The video entry needs a virtual schedule as well as permission: with the toggle on but only
  // physical schedules it stays hidden. Blocks need a schedule of either kind.
  return {
    isVideoConsultationEnabled: Boolean(hasVideo && virtualSchedule),
    isPhysicalScheduleEnabled: Boolean(physicalSchedule),
    hasSchedules: schedules.length > 0,
    onPressReminder: () => openForm(SHEETS_IDS.REMINDER, REMINDER_FORM),
    onPressBlock: () => openForm(SHEETS_IDS.BLOCK, BLOCK_FORM),
    onPressVideoConsultation: () => openAppointmentForm(virtualSchedule?.id),
    onPressAppointment: () => openAppointmentForm(physicalSchedule?.id),
  };
}
