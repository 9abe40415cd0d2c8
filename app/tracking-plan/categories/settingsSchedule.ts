/*
 * Describes the events of one schedule's settings, in four groups: notification switches, the
 * services offered, work periods and online booking. Every action carries origin and
 * object_sub_type as free strings. The more specific details travel in object_type and sub_action,
 * whose meaning and data type change from action to action. A report therefore has to select the
 * action before it reads either of them. As in the other categories, this is a declaration only,
 * and the calling code supplies the values.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Used by the work period and online booking actions, from workperiodsChooseWeekday down to the
 * end. The notification and service actions above them carry inline flags: notifyBookOnline also
 * turns on hs, and the others name just mp and ga. Editing this constant therefore changes the
 * second half of the category and leaves the first half as it was.
 */
const tools = { mp: true, ga: true, hs: false };

/**
 * object_type is the schedule's id for notification switches, the kind of service for
 * servicesAddService and the number of weekdays for workperiodsChooseWeekday, so choosing three
 * days gives 3. sub_action is likewise a switch's new state, a price or a starting week: adding a
 * standard service priced 50 gives 'standard' and 50. Event names shorten the keys, as
 * workperiodsAssignWorkperiodsSelectWeeks becomes wp_aw_select_weeks, but not by a fixed rule:
 * workperiodsModifyColorStart is wp_start_color_change and notifyReminders is notify_reminder.
 * Look names up here instead of deriving them. onlineBookingFirstSlot takes a string, as its value
 * may be in days or hours.
 */
export default {
  name: 'SETTINGS_SCHEDULE',
  description: 'The settings of one schedule.',
  actions: {
    notifyBookOnline: {
      name: 'notify_book_online',
      properties: {
        object_type: { type: 'number', description: "the schedule's id" },
        sub_action: { type: 'string', description: "the switch's state after the change" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true, hs: true },
    },
    notifyConfirmation: {
      name: 'notify_confirmation',
      properties: {
        object_type: { type: 'number', description: "the schedule's id" },
        sub_action: { type: 'string', description: "the switch's state after the change" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    notifyReminders: {
      name: 'notify_reminder',
      properties: {
        object_type: { type: 'number', description: "the schedule's id" },
        sub_action: { type: 'string', description: "the switch's state after the change" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    notifyModifiable: {
      name: 'notify_modifiable',
      properties: {
        object_type: { type: 'number', description: "the schedule's id" },
        sub_action: { type: 'string', description: "the switch's state after the change" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    notifyOpinion: {
      name: 'notify_opinion',
      properties: {
        object_type: { type: 'number', description: "the schedule's id" },
        sub_action: { type: 'string', description: "the switch's state after the change" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    notifyAdvanceAppt: {
      name: 'notify_advance_appt',
      properties: {
        object_type: { type: 'number', description: "the schedule's id" },
        sub_action: { type: 'string', description: "the switch's state after the change" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    suShownNotifyAdvanceAppointment: {
      name: 'su_shown_notify_advance_appointment',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    suClickNotifyAdvanceAppointment: {
      name: 'su_click_notify_advance_appointment',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    dailyAgendaEmailNotification: {
      name: 'daily_agenda_email_notification',
      properties: {
        object_type: { type: 'number', description: "the schedule's id" },
        sub_action: { type: 'string', description: "the switch's state after the change" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesEditServiceStart: {
      name: 'services_edit_service_start',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesEditService: {
      name: 'services_edit_service',
      properties: {
        object_type: { type: 'string', description: "the service's kind: custom or standard" },
        sub_action: { type: 'number', description: "the service's price" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesAddServiceStart: {
      name: 'services_add_service_start',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesAddService: {
      name: 'services_add_service',
      properties: {
        object_type: { type: 'string', description: "the service's kind: custom or standard" },
        sub_action: { type: 'number', description: "the service's price" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesModifyDefaultService: {
      name: 'services_modify_default_service',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesServiceFeatured: {
      name: 'services_service_featured',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesServiceUnfeatured: {
      name: 'services_service_unfeatured',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesServiceRemoved: {
      name: 'services_service_removed',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    servicesRequestNewService: {
      name: 'services_request_new_service',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    workperiodsChooseWeekday: {
      name: 'wp_choose_weekday',
      properties: {
        object_type: { type: 'number', description: 'how many weekdays were chosen' },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAdjustOptions: {
      name: 'wp_adjust_options',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAdjustOptionsServices: {
      name: 'wp_ao_services',
      properties: {
        object_type: { type: 'string', description: 'the services that the options apply to' },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAdjustOptionsPatients: {
      name: 'wp_ao_patients',
      properties: {
        object_type: { type: 'string', description: 'the patients that the options apply to' },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAdjustOptionsRepeat: {
      name: 'wp_ao_repeat',
      properties: {
        sub_action: { type: 'number', description: 'from which week the options apply' },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAdjustOptionsSave: {
      name: 'wp_ao_save',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAddWorkingHours: {
      name: 'wp_add_working_hours',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAssignWorkperiodsStart: {
      name: 'wp_aw_start',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAssignWorkperiodsSelectWorkperiod: {
      name: 'wp_aw_select_workperiod',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAssignWorkperiodsSelectWeeks: {
      name: 'wp_aw_select_weeks',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsAssignWorkperiods: {
      name: 'wp_aw',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsCreateWorkperiodStart: {
      name: 'wp_cw_start',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsCreateWorkperiod: {
      name: 'wp_cw',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsDeleteWorkperiod: {
      name: 'wp_dw',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsModifyColorStart: {
      name: 'wp_start_color_change',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    workperiodsModifyColor: {
      name: 'wp_color_change',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    onlineBookingActivate: {
      name: 'online_booking_activate',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    onlineBookingDeactivate: {
      name: 'online_booking_deactivate',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    onlineBookingFirstSlot: {
      name: 'online_booking_first_slot',
      properties: {
        object_type: { type: 'string', description: "the field's value, in days or hours" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    onlineBookingLastSlot: {
      name: 'online_booking_last_slot',
      properties: {
        object_type: { type: 'string', description: "the field's value, in weeks" },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
