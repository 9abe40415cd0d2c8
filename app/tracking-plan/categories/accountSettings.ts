/*
 * Declares the tracking events of the account settings, each as a bare event name without
 * properties or tools. Turning access control on and off are two separate events, so no property
 * has to tell them apart.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'ACCOUNT_SETTINGS',
  description: 'The account settings.',
  actions: {
    clickVerifyPhoneLink: 'click_verify_phone_link',
    clickChangePinLink: 'click_change_pin_link',
    toggleAccessControlSettings: 'toggle_access_control_settings',
    untoggleAccessControlSettings: 'untoggle_access_control_settings',
  },
} satisfies TrackingCategoryDefinition;
