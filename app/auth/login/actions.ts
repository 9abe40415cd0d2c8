/** What the login screen does, with all that the store needs for it. */
export { saveEnvironmentChoice } from '../saveEnvironmentChoice';
export { closeLoginPage, onLogin } from './openLoginPage';
export { onRedirect } from './redirect';
