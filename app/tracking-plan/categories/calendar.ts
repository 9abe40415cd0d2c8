/*
 * Declares the events of the calendar itself: switching views, moving between periods, opening the
 * sidebar and dropdowns, toggling what is displayed, and copying, cutting and pasting bookings. A
 * paste is described in two stages: the start says whether it was a drag, and the paste itself
 * says whether the patient is notified and whether the agenda changes. An entry is either an
 * object with a name and tools or a bare string that holds just the event name.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the object entries except changeView and changeViewAgenda, which set an empty tools
 * object of their own. A flag changed here therefore reaches neither those two nor the three bare
 * strings, leftSearchBox, zoomIn and zoomOut, which name no tools.
 */
const tools = { mp: true, ga: true };

/**
 * Event names are not derivable from the keys: changeView is 'change-view' with a hyphen while
 * changeViewDaily is 'change_view_daily', and closeSidebar is 'closed_sidebar'. In
 * next_period_button, periods_from_now counts ahead of the present period, so a weekly view two
 * weeks ahead gives 2; previous_period_button counts back from it. The toggle properties are
 * declared as strings, unlike booleans such as drag_n_drop, so their callers must pass text.
 */
export default {
  name: 'CALENDAR',
  description: 'The calendar view.',
  actions: {
    changeView: { name: 'change-view', tools: {} },
    leftSearchBox: 'left_search_box',
    changeViewDaily: { name: 'change_view_daily', tools },
    changeViewWeekly: { name: 'change_view_weekly', tools },
    changeViewAgenda: { name: 'change_view_agenda', tools: {} },
    changeViewFreeSlots: { name: 'change_view_free_slots', tools },
    changeViewDailyList: { name: 'change_view_daily_list', tools },
    closeSidebar: { name: 'closed_sidebar', tools },
    openSidebar: { name: 'open_sidebar', tools },
    zoomIn: 'zoom_in',
    pasteDropdownShown: { name: 'paste_dropdown_shown', tools },
    zoomOut: 'zoom_out',
    copycutDropdownShown: { name: 'copycut_dropdown_shown', tools },
    copyBooking: { name: 'copy_booking', tools },
    cutBooking: { name: 'cut_booking', tools },
    pasteBookingStart: {
      name: 'paste_booking_start',
      properties: {
        drag_n_drop: {
          type: 'boolean',
          description: 'whether the paste is made by dragging the booking',
        },
      },
      tools,
    },
    pasteBooking: {
      name: 'paste_booking',
      properties: {
        notify_patient: { type: 'boolean' },
        different_agenda: {
          type: 'boolean',
          description:
            'whether the booking lands in another agenda than the one it was copied or cut from',
        },
      },
      tools,
    },
    createBookingStart: { name: 'create_booking_start', tools },
    closeCopyCutToast: { name: 'close_copy_cut_toast', tools },
    showMoreInfoCopyCutToast: { name: 'show_more_info_copy_cut_toast', tools },
    confirmCopyCutToast: { name: 'confirm_copy_cut_toast', tools },
    viewDropdownShown: { name: 'view_dropdown_shown', tools },
    splitWeekByAgendasToggle: {
      name: 'split_week_by_agendas_toggle',
      properties: {
        toggle: { type: 'string' },
      },
      tools,
    },
    hideBookedHoursToggle: {
      name: 'hide_booked_hours_toggle',
      properties: {
        toggle: { type: 'string' },
      },
      tools,
    },
    showWorkingHoursOnlyToggle: {
      name: 'show_working_hours_only_toggle',
      properties: {
        toggle: { type: 'string' },
      },
      tools,
    },
    cancelAddNewAppointmentModal: { name: 'cancel_add_new_appointment_modal', tools },
    closeAddNewAppointmentModal: { name: 'close_add_new_appointment_modal', tools },
    adjustTime: { name: 'adjust_time', tools },
    nextPeriodButton: {
      name: 'next_period_button',
      properties: {
        view: { type: 'string' },
        periods_from_now: {
          type: 'number',
          description: 'how many periods ahead of the present one the user looks',
        },
      },
      tools,
    },
    previousPeriodButton: {
      name: 'previous_period_button',
      properties: {
        view: { type: 'string' },
        periods_from_now: {
          type: 'number',
          description: 'how many periods back from the present one the user looks',
        },
      },
      tools,
    },
    changeVisitAttendance: {
      name: 'change_visit_attendance',
      properties: {
        old_attendance: { type: 'string' },
        new_attendance: { type: 'string' },
      },
      tools,
    },
    calendarActionsDropdownShown: { name: 'calendar_actions_dropdown_shown', tools },
    calendarActionsPrint: { name: 'calendar_actions_print', tools },
    calendarActionsShare: { name: 'calendar_actions_share', tools },
    calendarActionsSortCalendars: { name: 'calendar_actions_sort_calendars', tools },
    hidePatientData: {
      name: 'hide_patient_data',
      properties: {
        toggle: { type: 'string' },
      },
      tools,
    },
    wrongWorkperiodsAlert: { name: 'wrong_workperiods_alert', tools },
    wrongWorkperiodsFixLater: { name: 'wrong_workperiods_fix_later', tools },
    wrongWorkperiodsFixErrors: { name: 'wrong_workperiods_fix_errors', tools },
  },
} satisfies TrackingCategoryDefinition;
