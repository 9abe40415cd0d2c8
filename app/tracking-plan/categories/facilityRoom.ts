/*
 * Names two tracked actions, so that adding a room and editing one stay distinct.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'FACILITY_ROOM',
  description: "The creation and the editing of a facility's rooms.",
  actions: {
    newRoom: 'new_room',
    editRoom: 'edit_room',
  },
} satisfies TrackingCategoryDefinition;
