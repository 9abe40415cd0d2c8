import { EventStream } from '../http/reply';
import type { Routes } from '../http/router';

/** The chat service: what happens in the conversations, as it happens. */
export const chat: Routes = {
  'GET /events': ({ world }) => new EventStream(world.chat),
};
