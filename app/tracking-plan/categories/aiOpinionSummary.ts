import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'AI_OPINION_SUMMARY',
  description:
    "The patients' votes on the AI-written summary of a doctor's opinions shown on the doctor's profile.",
  actions: {
    voteYes: { name: 'vote_yes', tools },
    voteNo: { name: 'vote_no', tools },
  },
} satisfies TrackingCategoryDefinition;
