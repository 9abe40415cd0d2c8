import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'attendance',
  description:
    "Updates of a visit's attendance, from the appointment, directly, or from the to-do list.",
  actions: {
    updateFromAppt: 'update from appt',
    update: 'update',
    updateFromTodoList: 'update-from-todo-list',
  },
} satisfies TrackingCategoryDefinition;
