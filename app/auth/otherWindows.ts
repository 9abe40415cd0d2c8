import { AUTH_STORAGE_ID } from '@/core/encryptedStorage';
import { AUTH_TOKENS, AUTH_WITH_PINCODE } from '@/core/session/constants';
import { parseTokens } from '@/core/session/storedTokens';
import { getUserIsLoggedIn, isLoggedInWith, setStateAuthTokens } from '@/core/session/tokens';
import {
  onChangeElsewhere,
  onToldElsewhere,
  startWindowAnew,
  tellOtherWindows,
} from '@/platform/otherWindows';
import { SECRETS_ID } from '@/platform/secureStorage.types';
import { GET_DOCTOR_ID, GET_HOST } from '@/store/general/queries';
import { readLocalState } from '@/store/readLocalState';

/** What this window still has to store belongs to the session before. */
async function startAnew() {
  try {
    const { persistor } = await import('@/store/client/persistence');
    persistor.cancel();
  } finally {
    startWindowAnew();
  }
}

/** A window that is still launching has no tokens yet: only the ones before tell a login from a renewal. */
function followTokens(text: string | undefined, before: string | undefined) {
  const tokens = parseTokens(text);
  if (isLoggedInWith(tokens) !== isLoggedInWith(parseTokens(before))) return startAnew();
  if (getUserIsLoggedIn()) setStateAuthTokens(tokens);
}

/** Tokens behind the app lock go when another window logs out or switches the lock off. */
function followLock(text: string | undefined) {
  if (text === undefined) return startAnew();
  if (getUserIsLoggedIn()) setStateAuthTokens(parseTokens(text));
}

const getActing = () =>
  JSON.stringify([
    readLocalState(GET_HOST).kelvoraDoctorId,
    readLocalState(GET_DOCTOR_ID).doctorId,
  ]);

/** The device keeps one doctor: a window that stayed with another would turn to this one unnoticed. */
export const tellChangeOfDoctor = () => tellOtherWindows(getActing());

function followDoctor(acting: string) {
  if (acting !== getActing()) startAnew();
}

/**
 * A window goes on with the tokens that another one has renewed. Where another one has logged in or out,
 * or has changed the doctor, it starts anew, so that it never shows one's data to the next.
 */
export function followOtherWindows() {
  const unsubscribers = [
    onChangeElsewhere(AUTH_STORAGE_ID, AUTH_TOKENS, followTokens),
    onChangeElsewhere(SECRETS_ID, AUTH_WITH_PINCODE, followLock),
    onToldElsewhere(followDoctor),
  ];
  return () => {
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}
