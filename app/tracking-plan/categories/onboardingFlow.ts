/*
 * Describes the tracked course of an onboarding: opening it, moving through screens and sliders,
 * registering or logging in, and ending in success or a skip.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Every action here uses this one object, so a change affects the whole category.
 */
const tools = { ga: true };

/**
 * open, openScreen, success and skip carry source, which tells one onboarding from another; the
 * remaining actions don't. fields_completed is a single string even when several fields were
 * filled in.
 */
export default {
  name: 'ONBOARDING_FLOW',
  description: "An app's onboarding.",
  actions: {
    open: {
      name: 'open',
      properties: {
        source: { type: 'string', description: 'which onboarding this is' },
      },
      tools,
    },
    openScreen: {
      name: 'open_screen',
      properties: {
        source: { type: 'string' },
        screen_class: { type: 'string', description: 'which screen of it' },
      },
      tools,
    },
    success: {
      name: 'success',
      properties: {
        source: { type: 'string' },
      },
      tools,
    },
    skip: {
      name: 'skip',
      properties: {
        source: { type: 'string' },
      },
      tools,
    },
    register: { name: 'register', tools },
    login: { name: 'login', tools },
    continueBasicProfileScreen: {
      name: 'continue_basic_profile_screen',
      properties: {
        fields_completed: {
          type: 'string',
          description: 'which fields the user filled in, by name',
        },
      },
      tools,
    },
    continueInsuranceScreen: {
      name: 'continue_insurance_screen',
      properties: {
        fields_completed: { type: 'string' },
      },
      tools,
    },
    seeSlider1: { name: 'see_slider_1', tools },
    seeSlider2: { name: 'see_slider_2', tools },
    seeSlider3: { name: 'see_slider_3', tools },
    seeSlider4: { name: 'see_slider_4', tools },
  },
} satisfies TrackingCategoryDefinition;
