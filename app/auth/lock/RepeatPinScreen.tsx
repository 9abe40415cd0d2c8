/*
 * Asks for a PIN once more, under a header that goes back one screen. It compares nothing itself:
 * the code goes to onCodeConfirmed, and the caller answers through pinError.
 */
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

import { EnterPin } from './EnterPin';
import { PinDescription, PinTitle } from './PinTexts';

/**
 * ConfirmPin spreads a hook's result into these props, so a name changed here has to change there
 * too.
 */
interface RepeatPinScreenProps {
  onCodeConfirmed: (code: string) => Promise<void>;
  pinError: boolean;
  testID?: string;
}

export function RepeatPinScreen({ onCodeConfirmed, pinError, testID }: RepeatPinScreenProps) {
  return (
    <SafeAreaContainer testID={testID}>
      <QvScreenHeader onGoBack={popScreen} />
      <EnterPin
        title={
          <PinTitle>{loc.t('app_for_doctors_pin_access_configuration_confirm_PIN_title')}</PinTitle>
        }
        description={
          <PinDescription>
            {loc.t('app_for_doctors_pin_access_configuration_confirm_pin_text')}
          </PinDescription>
        }
        onFulfill={onCodeConfirmed}
        pinError={pinError}
      />
    </SafeAreaContainer>
  );
}
