export { openLocalChannel as openChannel } from './localChat';
