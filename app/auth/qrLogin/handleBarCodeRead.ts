/*
 * Turns a scanned code into a login. The returned handler checks the type and the content,
 * switches to the code's market, logs in and enters the app. A code that can't be used closes the
 * scanner with a toast; a failed login also puts the earlier market back.
 */
import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';
import { popScreen } from '@/navigation';
import { vibrate } from '@/platform/haptics';

import { enterApp } from '../enterApp';
import { readEnvironmentChoice } from '../environmentChoice';
import { reportLoginFailure } from '../loginFailure';
import { saveEnvironmentChoice, setCountryOrTest } from '../saveEnvironmentChoice';
import type { LoginAction } from '../session/useAuth';
import { getCountryFromQrCodeData } from './qrLoginCode';

export const QR_CODE_TYPES = { DEFAULT: 'qr', ISO: 'org.iso.QRCode' } as const;
const DEBOUNCE_TIMEOUT = 4000;
const VIBRATION = 500;

interface ReaderContext {
  loginAction: LoginAction;
  isLoading: boolean;
  setIsLoading: (isLoading: boolean) => void;
}

/** Makes the handler that logs in with what a scanner has read, in the market that the code names. */
export function handleBarCodeRead({ loginAction, isLoading, setIsLoading }: ReaderContext) {
  // Closes the scanner before loading ends, so that it doesn't go back to reading the same code.
  const leave = () => {
    popScreen();
    setIsLoading(false);
  };
  const reject = () => {
    leave();
    warn({ message: loc.t('mobile_app_doctors_general_error_message'), asToast: true });
  };

  return async ({ data, type }: { data: string; type: string }) => {
    // isLoading is the value from when the handler was made, so the caller must make a new handler
    // when it changes.
    if (isLoading) return;
    const isQrCode = Object.values<string>(QR_CODE_TYPES).includes(type);
    if (!data || !isQrCode) return reject();

    setIsLoading(true);
    vibrate(VIBRATION);
    const countryCode = getCountryFromQrCodeData(data);
    if (!countryCode) return reject();

    // Read before the next step overwrites it.
    const earlierChoice = readEnvironmentChoice();
    try {
      await setCountryOrTest(countryCode);
      await loginAction({ qrCodeData: data });
      // Loading stays on for 4 more seconds, so that a code still in view doesn't start a second
      // login.
      setTimeout(() => setIsLoading(false), DEBOUNCE_TIMEOUT);
      enterApp();
    } catch (failure) {
      // The login screen offers its own market again, not the code's.
      await saveEnvironmentChoice(earlierChoice);
      leave();
      reportLoginFailure({ failure, origin: 'HANDLE_BAR_CODE_READ_ERROR' });
    }
  };
}
