import { isLockOfferDue } from '@/auth/lock/activation/isLockOfferDue';
import { useOnChange } from '@/core/effects';
import { navigationRef, openScreenWithPush } from '@/navigation';
import { AI_ASSISTANT_MODAL_SCREEN_KEY } from '@/navigation/screens/records';
import { SECURITY_ACTIVATION_MODAL_STACK } from '@/navigation/screens/security';

/** The user sees where the app opens before something covers it. */
const DELAY = 400;

/** A link has opened the camera meanwhile: the next launch introduces. */
const isCovered = () => (navigationRef.getRootState()?.index ?? 0) > 0;

/** The app lock goes first. */
async function findIntroduction() {
  if (await isLockOfferDue()) return SECURITY_ACTIVATION_MODAL_STACK;
  const { isIntroductionDue } = await import(
    '@/features/records/aiNotes/introduction/introduction'
  );
  return (await isIntroductionDue()) ? AI_ASSISTANT_MODAL_SCREEN_KEY : undefined;
}

/** Opens at most one introduction while the tab stack is there. */
export function useModalStackForLoggedInUser({ isReady = true } = {}) {
  useOnChange(isReady, () => {
    if (!isReady) return;
    // A session that ends meanwhile takes its introduction with it.
    let isOver = false;
    const timer = setTimeout(async () => {
      const target = await findIntroduction().catch(() => undefined);
      if (target && !isOver && !isCovered()) openScreenWithPush(target);
    }, DELAY);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  });
}
