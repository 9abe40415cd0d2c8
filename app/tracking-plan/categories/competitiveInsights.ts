/*
 * Declares the events of the practice-benchmark questionnaire, from the banner that leads to it
 * through to the results and their calls to action. The two banner events say which kind of banner
 * was involved; the others carry no properties.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * start and bannerDisplayed do not use this object but write out the same flags plus vwo: true, so
 * a change here has to be repeated in both.
 */
const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'COMPETITIVE_INSIGHTS',
  description: 'The practice-benchmark questionnaire.',
  actions: {
    start: {
      name: 'start',
      properties: {
        entity_type: {
          type: 'string',
          values: ['BIG', 'SMALL', 'PROFILE', 'PROFILE_EDITOR'],
          description: 'the kind of banner',
        },
      },
      tools: { mp: false, ga: true, hs: false, vwo: true },
    },
    bannerDisplayed: {
      name: 'banner_displayed',
      properties: {
        entity_type: {
          type: 'string',
          values: ['BIG', 'SMALL', 'PROFILE', 'PROFILE_EDITOR'],
          description: 'the kind of banner',
        },
      },
      tools: { mp: false, ga: true, hs: false, vwo: true },
    },
    goToResults: { name: 'go_to_results', tools },
    results: { name: 'results', tools },
    visbilityCta: { name: 'visbility_cta', tools },
    reputationCta: { name: 'reputation_cta', tools },
    efficiencyCta: { name: 'efficiency_cta', tools },
    visibilityCta2: { name: 'visibility_cta_2', tools },
    reputationCta2: { name: 'reputation_cta_2', tools },
  },
} satisfies TrackingCategoryDefinition;
