/*
 * Takes the first entry of a new PIN and pushes the screen that asks for it again. Nothing is
 * stored at this point: the code travels on as a route param, and useConfirmPin saves it after the
 * repeat.
 */
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { loc } from '@/core/localisation';
import { HeaderControl } from '@/design-system/headers/HeaderControl';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { openScreenWithPush, popScreen } from '@/navigation';
import { CONFIRM_PIN_SCREEN_KEY, type SecurityFlow } from '@/navigation/screens/security';

import { EnterPin } from '../EnterPin';
import { PinDescription, PinTitle } from '../PinTexts';
import type { RouteWith } from './params';

export function SetPin({ route }: RouteWith<SecurityFlow>) {
  const { originSecurityFlowScreenKey } = route.params;
  // The pad gets no pinError, as a first entry has nothing to be compared with. The origin's key
  // is only handed on, for the last step to return to.
  return (
    <SafeAreaContainer testID="set-pin">
      <QvScreenHeader ContentRight={<HeaderControl onClose={popScreen} />} />
      <EnterPin
        title={
          <PinTitle>{loc.t('app_for_doctors_pin_access_configuration_create_pin_title')}</PinTitle>
        }
        description={
          <PinDescription>{loc.t('app_for_doctors_pin_access_configuration_text')}</PinDescription>
        }
        onFulfill={(pin) =>
          openScreenWithPush(CONFIRM_PIN_SCREEN_KEY, { pin, originSecurityFlowScreenKey })
        }
      />
    </SafeAreaContainer>
  );
}
