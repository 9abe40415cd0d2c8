/*
 * Declares the tracking category servicePage, whose one action, button_click, covers different
 * buttons by passing the button's name in button_name.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'servicePage',
  description: "The marketplace's landing pages of one medical service.",
  actions: {
    button_click: {
      name: 'button_click',
      properties: {
        button_name: { type: 'string' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;
