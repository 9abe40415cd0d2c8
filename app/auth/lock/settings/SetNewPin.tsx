/*
 * Second step of changing the PIN: takes the new one and opens the screen that asks for it again.
 */
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { loc } from '@/core/localisation';
import { HeaderControl } from '@/design-system/headers/HeaderControl';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { openScreenWithPush, popScreen } from '@/navigation';
import { CONFIRM_NEW_PIN_SCREEN_KEY } from '@/navigation/screens/security';

import { EnterPin } from '../EnterPin';
import { PinDescription, PinTitle } from '../PinTexts';

/**
 * Nothing is stored here; the PIN only goes along as a param. Closing this screen therefore leaves
 * the old PIN in force. No pinError is passed, as there is nothing yet to compare the entry with.
 */
export function SetNewPin() {
  return (
    <SafeAreaContainer>
      <QvScreenHeader ContentRight={<HeaderControl onClose={popScreen} />} />
      <EnterPin
        title={
          <PinTitle>
            {loc.t('app_for_doctors_pin_access_configuration_change_pin_new_pin_title')}
          </PinTitle>
        }
        description={
          <PinDescription>
            {loc.t('app_for_doctors_pin_access_configuration_change_pin_new_pin_descr')}
          </PinDescription>
        }
        onFulfill={(pin) => openScreenWithPush(CONFIRM_NEW_PIN_SCREEN_KEY, { pin })}
      />
    </SafeAreaContainer>
  );
}
