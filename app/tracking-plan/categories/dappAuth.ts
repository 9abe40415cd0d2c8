/*
 * Declares the login and logout events of the doctors' app, with separate names for an ordinary
 * logout, a forced one and a missing user.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'DAPP_AUTH',
  description: "The events of user authentication in the doctors' app.",
  actions: {
    login: { name: 'login', tools },
    logout: { name: 'logout', tools },
    logoutForce: { name: 'logout_force', tools },
    logoutUserNotFoundInSaas: { name: 'logout_user_not_found_saas', tools },
  },
} satisfies TrackingCategoryDefinition;
