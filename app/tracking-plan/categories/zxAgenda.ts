/*
 * Declares the events of the agenda, two of which carry a value. The filter event records how many
 * agendas there are, as a number, and not which ones.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

/**
 * start_create_booking marks only the beginning; the create_booking name is declared in
 * ZX_BOOKING_DETAIL.
 */
export default {
  name: 'ZX_AGENDA',
  description: 'The agenda section of Pallinor.',
  actions: {
    openBookingDetail: { name: 'open_booking_detail', tools },
    modifyAgendaFilter: {
      name: 'modify_agenda_filter',
      properties: {
        object_value: { type: 'number', description: 'the number of agendas' },
      },
      tools,
    },
    dragDropBooking: { name: 'drag_drop_booking', tools },
    changeView: {
      name: 'change_view',
      properties: {
        object_type: { type: 'string', description: 'the length of the period shown' },
      },
      tools,
    },
    startCreateBooking: { name: 'start_create_booking', tools },
  },
} satisfies TrackingCategoryDefinition;
