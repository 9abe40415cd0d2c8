import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'PRO_SITES',
  description: 'The purchase of a premium plan for professional sites.',
  actions: {
    selectPlan: {
      name: 'select_plan',
      properties: {
        plan: {
          type: 'string',
          values: [
            'premium_annual',
            'premium_monthly',
            'premium_annual_web',
            'premium_monthly_web',
          ],
        },
        position: {
          type: 'string',
          values: ['top', 'down'],
          description: 'which of the two buttons is used',
        },
      },
      tools,
    },
    fillPaymentData: { name: 'payment_added', tools },
  },
} satisfies TrackingCategoryDefinition;
