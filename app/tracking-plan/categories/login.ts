/*
 * Names the tracked ways of logging in and the return to the app.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by three login methods; authNoSso writes its own object, which adds hs.
 */
const tools = { mp: true, ga: true };

export default {
  name: 'login',
  description: "How users log in to the doctors' app.",
  actions: {
    login: 'login',
    appReturn: 'app return',
    emailPassword: { name: 'emailPassword', tools },
    loginWithQRCode: { name: 'loginWithQRCode', tools },
    sso: { name: 'sso', tools },
    authNoSso: { name: 'auth_no_sso', tools: { mp: true, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;
