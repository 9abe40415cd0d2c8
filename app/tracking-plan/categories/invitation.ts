/*
 * Describes one event, the acceptance of an invitation, with the user's address situation at that
 * moment.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Both address properties are strings, not booleans: 'no' and 'no_existing_address' are truthy in
 * JavaScript, so compare them with the listed values.
 */
export default {
  name: 'INVITATION',
  description: 'A new user reaching the end of the invitation flow and accepting the invitation.',
  actions: {
    inviteAccepted: {
      name: 'invite_accepted',
      properties: {
        invitation_type: { type: 'string', values: ['clinic'] },
        has_existing_address: {
          type: 'string',
          values: ['no_existing_address', 'existing_address'],
          description: 'whether the user already had an address when accepting',
        },
        corresponding_address: {
          type: 'string',
          values: ['yes', 'no'],
          description: "whether one of the user's agendas already belongs to the invited address",
        },
      },
      tools: { mp: true },
    },
  },
} satisfies TrackingCategoryDefinition;
