/*
 * Declares the tracking events for the way into the widget, from the first call to action through
 * the single stages to login. It is plain data: each key in `actions` is the name used in code,
 * `name` is the event's own name, and `properties` lists what the event may carry. `beginFlow`
 * marks the start, `enterStep` and `completeStep` report the stages between, and the others cover
 * an error, the two ways to log in and the guide.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * All actions below share this one object, so a change here switches the tools for the whole
 * category. An action that needs other tools must get an object of its own.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * The value lists belong to their own property and can't be swapped: `enterStep` has
 * `v2_see_it_in_action_1` where `completeStep` has `v2_step1`, and some origins are written with a
 * hyphen, such as `sso-wp`. Accepting the terms, for example, is `complete_step` with
 * `object_type` 'terms_conditions' and `object_sub_type` 'accept'. `satisfies` checks the shape
 * against the shared definition and still leaves the exact action keys known to the compiler.
 */
export default {
  name: 'ACCESS_WIDGET_FLOW',
  description:
    "The way from a clinic's local practice-management system into the platform's widget.",
  actions: {
    beginFlow: {
      name: 'begin_flow',
      properties: {
        object_type: {
          type: 'string',
          values: ['view_profile', 'icon'],
          description: 'the call to action used',
        },
        interface_element: { type: 'string', values: ['button'] },
        interface_section: { type: 'string', values: ['left_side_panel', 'header'] },
        logged_in: {
          type: 'boolean',
          description: 'whether the user is already logged in to the platform',
        },
      },
      tools,
    },
    enterStep: {
      name: 'enter_step',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'drawer',
            'welcome_page',
            'terms_conditions',
            'sso',
            'widget',
            'v2_intro',
            'v2_see_it_in_action_1',
            'v2_see_it_in_action_2',
            'v2_see_it_in_action_3',
          ],
          description: 'the stage shown',
        },
        origin: {
          type: 'string',
          values: [
            'icon_header',
            'drawer',
            'agenda',
            'welcome_page',
            'terms_conditions',
            'pms',
            'sso-wp',
            'sso-pms',
            'v2_intro',
            'v2_step1',
            'v2_step2',
          ],
          description: 'the page the user came from',
        },
      },
      tools,
    },
    completeStep: {
      name: 'complete_step',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'drawer',
            'welcome_page',
            'terms_conditions',
            'v2_intro',
            'v2_step1',
            'v2_step2',
            'v2_step3',
          ],
          description: 'the step completed',
        },
        object_sub_type: {
          type: 'string',
          values: [
            'configuration',
            'access_config',
            'use_pms',
            'keep_separate',
            'accept',
            'cancel',
            'continue',
          ],
          description: 'the option chosen',
        },
        new_user: {
          type: 'boolean',
          description: "whether this is the user's first pass through the flow",
        },
      },
      tools,
    },
    welcomePageError: {
      name: 'welcome_page_error',
      properties: {
        object_type: { type: 'string', values: ['welcome_page'] },
        object_value: { type: 'string', description: 'the error reason that the system returned' },
      },
      tools,
    },
    goToLogin: {
      name: 'go_to_login',
      properties: {
        object_type: {
          type: 'string',
          values: ['v2_intro', 'v2_step1', 'v2_step2', 'v2_step3'],
          description: 'the page on which login was chosen',
        },
        object_sub_type: {
          type: 'string',
          values: ['user', 'app'],
          description: 'whether the user pressed the button or the app sent the user on',
        },
      },
      tools,
    },
    goToAutologin: {
      name: 'go_to_autologin',
      properties: {
        object_sub_type: {
          type: 'string',
          values: ['user', 'app'],
          description: 'as for `goToLogin`',
        },
      },
      tools,
    },
    modalFirstSteps: {
      name: 'modal_first_steps',
      properties: {
        origin: {
          type: 'string',
          values: ['access_widget_flow', 'cta_widget'],
          description: 'what opened the guide',
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
