/*
 * Declares the events recorded while a practice's accounts are invited, changed and removed, as
 * data with no logic. Five actions carry a numeric role. Deleting a user and resending an
 * invitation also record whether the invitation was pending or expired, so the two can be compared
 * on the same values.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * One object shared by reference, so changing it alters every action that lists it;
 * deleteRemovedUser has its own ga flag instead.
 */
const tools = { mp: true };

/**
 * satisfies checks the shape at compile time without widening the object, so the action keys stay
 * known to importers.
 */
export default {
  name: 'USER_SETTINGS',
  description: "The management of the practice's user accounts.",
  actions: {
    openUser: { name: 'open_user', tools },
    inviteUser: { name: 'invite_user', tools },
    sendInvitation: {
      name: 'send_invitation',
      properties: {
        role: { type: 'number' },
      },
      tools,
    },
    roleSelected: {
      name: 'role_selected',
      properties: {
        role: { type: 'number' },
      },
      tools,
    },
    modifyRole: {
      name: 'modify_role',
      properties: {
        role: { type: 'number' },
      },
      tools,
    },
    deleteUser: {
      name: 'delete_user',
      properties: {
        role: { type: 'number' },
        invitation_status: { type: 'string', values: ['pending', 'expired'] },
      },
      tools,
    },
    deleteRemovedUser: { name: 'delete_removed_user', tools: { ga: true } },
    modifyUser: { name: 'modify_user', tools },
    resendInvitation: {
      name: 'resend_invitation',
      properties: {
        role: { type: 'number' },
        invitation_status: { type: 'string', values: ['pending', 'expired'] },
      },
      tools,
    },
    invitationAccepted: { name: 'invitation_accepted', tools },
  },
} satisfies TrackingCategoryDefinition;
