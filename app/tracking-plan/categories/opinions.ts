/*
 * Declares six events of the doctors' side of opinions; only opinion_filters carries properties,
 * the chosen reply state and an array for addresses, while the others are names alone.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by reference, so an edit here reaches all six actions.
 */
const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'OPINIONS',
  description: "The opinion (patient review) flow of the doctors' app.",
  actions: {
    sendOpinionReply: { name: 'send_opinion_reply', tools },
    sendOpinionReport: { name: 'send_opinion_report', tools },
    opinionFilters: {
      name: 'opinion_filters',
      properties: {
        object_value: { type: 'string', values: ['all', 'replied', 'not_replied'] },
        address_id: { type: 'array' },
      },
      tools,
    },
    deleteOpinionReply: { name: 'delete_opinion_reply', tools },
    openOpinions: { name: 'open_opinions', tools },
    openOpinionsListScreen: { name: 'open_opinions_list_screen', tools },
  },
} satisfies TrackingCategoryDefinition;
