export { logoutAndResetStore } from '@/store/logout';
export { setupUserProfile } from './session/profile';
export { PROVIDER_KEYS } from './session/providers';
export { useAuth } from './session/useAuth';
export { getUserIsLoggedIn } from './tokens';
