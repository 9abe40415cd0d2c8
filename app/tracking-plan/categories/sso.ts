/*
 * Declares the sign-on events: logging in, registering, logging out, biometrics, errors, clicks,
 * page entries and mobile sessions. Most of them identify the person by user_id, but enter_step
 * and mobile_session carry only an object_id for identification. Login and registration declare
 * the same four properties, so the two can be compared field by field.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by all the actions below, so a flag cannot be changed for login alone without giving
 * login an object of its own.
 */
const tools = { mp: true, ga: true };

/**
 * The same property name changes meaning with the action. interface_element is the way the user
 * signed in for login and register, but the element clicked for click; object_id is a tracker id
 * from the sign-on logs in enter_step, but a UUID in mobile_session. Read these values together
 * with the action name, and do not join on object_id across the two actions. The keys enter_step
 * and mobile_session are in snake case like their reported names, so callers must use that
 * spelling.
 */
export default {
  name: 'SSO',
  description: 'Single sign-on.',
  actions: {
    biometrics: {
      name: 'biometrics',
      properties: {
        action: { type: 'string', description: 'what the user did with biometrics' },
        user_id: { type: 'string' },
      },
      tools,
    },
    error: {
      name: 'error',
      properties: {
        type_of_error: { type: 'string' },
        additional_info: { type: 'string' },
        user_id: { type: 'string' },
      },
      tools,
    },
    login: {
      name: 'login',
      properties: {
        source: { type: 'string' },
        origin: { type: 'string', description: 'the feature the user came from' },
        user_id: { type: 'string' },
        interface_element: { type: 'string', description: 'how the user signed in' },
      },
      tools,
    },
    register: {
      name: 'register',
      properties: {
        source: { type: 'string' },
        origin: { type: 'string', description: 'the feature the user came from' },
        user_id: { type: 'string' },
        interface_element: { type: 'string', description: 'how the user signed in' },
      },
      tools,
    },
    click: {
      name: 'click',
      properties: {
        interface_element: { type: 'string', description: 'the element clicked' },
        source: { type: 'string' },
        user_id: { type: 'string' },
      },
      tools,
    },
    logout: {
      name: 'logout',
      properties: {
        source: { type: 'string' },
        user_id: { type: 'string' },
      },
      tools,
    },
    enter_step: {
      name: 'enter_step',
      properties: {
        object_type: { type: 'string', description: 'the page opened' },
        object_id: { type: 'string', description: "the user's tracker id in the sign-on logs" },
      },
      tools,
    },
    mobile_session: {
      name: 'mobile_session',
      properties: {
        object_id: { type: 'string', description: 'that identifier (a UUID)' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
