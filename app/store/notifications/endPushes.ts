import { persistedAtom } from '@/core/persistedAtom';
import { push } from '@/platform/push';

/** Whether the phone still gets messages for someone who has left. */
const isOwed = persistedAtom('pushEndIsOwed', false);

/** Ends on the phone itself what the server may not have heard of. */
export async function endPushes() {
  await isOwed.save(true);
  await endOwedPushes();
}

/** An Android phone needs a connection for it, so this is tried again whenever there may be one. */
export async function endOwedPushes() {
  if (!(await isOwed.load())) return;
  await push.endRegistration();
  await isOwed.save(false);
}

/** From here on the messages are for the user who has signed in. */
export const forgetOwedPushes = () => isOwed.save(false);
