/*
 * Declares the events of the set-up guide, from its page and invitation modal, through starting or
 * refusing from the modal, to starting one of its tasks. The modal's two answers are separate
 * actions, while the tasks share a single action and differ only in a property.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by all five actions, so a change here applies to the guide as a whole.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * Starting the working-hours task is reported as start_action with sub_action 'working_hours', not
 * as an event of its own. A new task therefore needs a new entry in that values list rather than a
 * new action.
 */
export default {
  name: 'SETUP_GUIDE',
  description:
    'The set-up guide that leads a practice through configuring the practice software and its marketplace profile.',
  actions: {
    mainPage: { name: 'main_page', tools },
    invitationModal: { name: 'invitation_modal', tools },
    startFromModal: { name: 'start_from_modal', tools },
    refuseModal: { name: 'refuse_modal', tools },
    startAction: {
      name: 'start_action',
      properties: {
        sub_action: {
          type: 'string',
          values: [
            'edit_profile',
            'notifications',
            'admin_bookings',
            'working_hours',
            'online_bookings',
            'video_library',
            'import',
            'doctors_app',
            'create_secretary',
          ],
          description: 'the set-up action started',
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
