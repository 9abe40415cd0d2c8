/*
 * Describes, as plain data, the events that trace a schedule being created: a start, the
 * successive choices, the option adjustments, and an ending that is either a creation or an error.
 * Nothing here sends an event; an entry only fixes the reported name, the properties that may go
 * with it and the tool flags. No order is enforced between the actions, so the sequence of the
 * wizard rests with the code that reports them. The schedule type is declared both at the choice
 * and at the final creation, so a finished schedule can be broken down by type on its own.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * One object is shared by reference among all the actions below, so flipping a flag here changes
 * the whole category. An action that needs different flags must get its own object; altering this
 * one through a single action would alter the others too.
 */
const tools = { mp: true, ga: true, hs: false };

/**
 * Using satisfies checks the literal against the type while keeping its own inferred keys, so
 * importers can still refer to createSchedule or chooseName by name; a plain annotation would show
 * them only the declared type. The counts say how many, not which: choosing two weekdays gives
 * number_of_days 2 and leaves the days themselves unreported. In the same way, 'specific_services'
 * records the mode without listing the services.
 */
export default {
  name: 'SETTINGS_SCHEDULES',
  description: 'The wizard that creates a new schedule.',
  actions: {
    createScheduleStart: { name: 'create_schedule_start', tools },
    chooseScheduleType: {
      name: 'choose_schedule_type',
      properties: {
        schedule_type: { type: 'string' },
      },
      tools,
    },
    chooseAddress: { name: 'choose_address', tools },
    chooseService: {
      name: 'choose_service',
      properties: {
        number_of_services: { type: 'number' },
      },
      tools,
    },
    chooseWeekday: {
      name: 'choose_weekday',
      properties: {
        number_of_days: { type: 'number' },
      },
      tools,
    },
    adjustOptions: { name: 'adjust_options', tools },
    adjustOptionsServices: {
      name: 'adjust_options_services',
      properties: {
        services_selected: { type: 'string', values: ['all_services', 'specific_services'] },
      },
      tools,
    },
    adjustOptionsPatients: {
      name: 'adjust_options_patients',
      properties: {
        patients_selected: {
          type: 'string',
          values: ['all_patients', 'new_patients', 'old_patients'],
        },
      },
      tools,
    },
    adjustOptionsRepeat: {
      name: 'adjust_options_repeat',
      properties: {
        weeks: { type: 'number', description: 'from which week the options apply' },
      },
      tools,
    },
    adjustOptionsSave: { name: 'adjust_options_save', tools },
    addWorkingHours: { name: 'add_working_hours', tools },
    chooseName: { name: 'choose_name', tools },
    createScheduleError: {
      name: 'create_schedule_error',
      properties: {
        error_type: { type: 'string' },
      },
      tools,
    },
    createSchedule: {
      name: 'create_schedule',
      properties: {
        schedule_type: { type: 'string' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
