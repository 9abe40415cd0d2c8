/*
 * Asks for the current PIN before a change to the lock goes ahead. The entered PIN goes to
 * useAuthPinCode, which either raises pinError for the entry to show or, after a short pause,
 * calls onSuccess.
 */
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

import { EnterPin } from '../EnterPin';
import { ForgotPin } from '../ForgotPin';
import { PinFooter } from '../PinFooter';
import { PinTitle } from '../PinTexts';
import { useAuthPinCode } from '../useAuthPinCode';

interface CurrentPinScreenProps {
  title: string;
  /**
   * Awaited by the hook but not caught there, so a caller whose work can fail handles that itself.
   */
  onSuccess: () => Promise<unknown>;
}

/** Nobody changes the lock of a device that was left open: first comes the PIN in force. */
export function CurrentPinScreen({ title, onSuccess }: CurrentPinScreenProps) {
  const { handleOnFulFillCode, pinError } = useAuthPinCode({ onSuccess });
  return (
    <SafeAreaContainer>
      <QvScreenHeader onGoBack={popScreen} />
      <EnterPin
        title={<PinTitle>{title}</PinTitle>}
        onFulfill={handleOnFulFillCode}
        pinError={pinError}
      />
      <PinFooter>
        <ForgotPin />
      </PinFooter>
    </SafeAreaContainer>
  );
}
