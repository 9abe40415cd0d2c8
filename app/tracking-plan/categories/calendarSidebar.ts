/*
 * Declares the events of the calendar's filter sidebar: searching and choosing filters, selecting
 * specialists, rooms, devices, services or agendas, and changing the date. Selecting one item and
 * selecting all of its kind are separate events that share a filter property, so click_room and
 * click_all_rooms both carry click_room_filter. Most entries also record the view in which the
 * filter was used. Three entries, addressFilterSearch, serviceFilterSearch and
 * showCalendarFilters, are bare strings with neither properties nor tools.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Used by every object entry of the category, from the filters to start_block; the bare strings do
 * not refer to it, so changing a flag here leaves their definitions as they are.
 */
const tools = { mp: true, ga: true };

/**
 * The agenda clicks and start_block declare no view, so a breakdown by view cannot include them.
 * The calendar filter events are shared by three filters and need filter_name to tell them apart:
 * choosing a specialization is calendar_filter_choose_option with filter_name 'specialization'.
 * change_date covers both directions in one event, whereas the calendar category has separate next
 * and previous events. In click_arrow, action holds the opening or closing and filter_type the
 * filter concerned.
 */
export default {
  name: 'CALENDAR_SIDEBAR',
  description: 'The filter sidebar at the left of the calendar.',
  actions: {
    workingCurrentPeriodToggle: {
      name: 'working_current_period_toggle',
      properties: {
        view: { type: 'string' },
      },
      tools,
    },
    addressFilterSearch: 'address_filter_search',
    addressFilterChooseOption: {
      name: 'address_filter_choose_option',
      properties: {
        view: { type: 'string' },
      },
      tools,
    },
    calendarFilterSearch: {
      name: 'calendar_filter_search',
      properties: {
        view: { type: 'string' },
        filter_name: { type: 'string', values: ['address', 'specialization', 'schedule'] },
      },
      tools,
    },
    calendarFilterChooseOption: {
      name: 'calendar_filter_choose_option',
      properties: {
        view: { type: 'string' },
        filter_name: { type: 'string', values: ['address', 'specialization', 'schedule'] },
      },
      tools,
    },
    serviceFilterSearch: 'service_filter_search',
    showCalendarFilters: 'show_calendar_filters',
    clickSpecialist: {
      name: 'click_specialist',
      properties: {
        view: { type: 'string' },
        click_specialist_filter: { type: 'string' },
      },
      tools,
    },
    clickAllSpecialists: {
      name: 'click_all_specialists',
      properties: {
        view: { type: 'string' },
        click_specialist_filter: { type: 'string' },
      },
      tools,
    },
    clickRoom: {
      name: 'click_room',
      properties: {
        view: { type: 'string' },
        click_room_filter: { type: 'string' },
      },
      tools,
    },
    clickAllRooms: {
      name: 'click_all_rooms',
      properties: {
        view: { type: 'string' },
        click_room_filter: { type: 'string' },
      },
      tools,
    },
    clickDevice: {
      name: 'click_device',
      properties: {
        view: { type: 'string' },
        click_device_filter: { type: 'string' },
      },
      tools,
    },
    clickAllDevices: {
      name: 'click_all_devices',
      properties: {
        view: { type: 'string' },
        click_device_filter: { type: 'string' },
      },
      tools,
    },
    showServiceFilters: {
      name: 'show_service_filters',
      properties: {
        view: { type: 'string' },
        click_service_filter: { type: 'string' },
      },
      tools,
    },
    clickService: {
      name: 'click_service',
      properties: {
        view: { type: 'string' },
        click_service_filter: { type: 'string' },
        position: { type: 'string', description: 'whether the filter is a parent or a nested one' },
      },
      tools,
    },
    clickArrow: {
      name: 'click_arrow',
      properties: {
        view: { type: 'string' },
        action: { type: 'string', description: 'whether the drop-down is being opened or closed' },
        filter_type: { type: 'string', description: 'the kind of filter whose arrow was pressed' },
      },
      tools,
    },
    clickAllAgendas: {
      name: 'click_all_agendas',
      properties: {
        click_agenda_filter: { type: 'string' },
      },
      tools,
    },
    clickAgenda: {
      name: 'click_agenda',
      properties: {
        click_agenda_filter: { type: 'string' },
      },
      tools,
    },
    changeDate: {
      name: 'change_date',
      properties: {
        view: { type: 'string' },
        periods_from_now: {
          type: 'number',
          description: 'how many periods back or ahead of the present one the user looks',
        },
      },
      tools,
    },
    startBlock: { name: 'start_block', tools },
  },
} satisfies TrackingCategoryDefinition;
