import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system';
import { HeaderControl } from '@/design-system/headers/HeaderControl';
import { openScreenWithPush, popScreen } from '@/shell/navigation';

import { EnterPin } from '../EnterPin';
import { PinDescription, PinTitle } from '../PinTexts';
import { StyledWrapper } from '../StyledWrapper';
import { CONFIRM_NEW_PIN_SCREEN_KEY } from '../screenKeys';

export function SetNewPin() {
  return (
    <StyledWrapper>
      <QvScreenHeader ContentRight={<HeaderControl onClose={popScreen} />} />
      <EnterPin
        title={
          <PinTitle>
            {loc.t('app-for-doctors-pin-access-configuration-change-pin-new-pin-title')}
          </PinTitle>
        }
        description={
          <PinDescription>
            {loc.t('app-for-doctors-pin-access-configuration-change-pin-new-pin-descr')}
          </PinDescription>
        }
        onFulfill={(pin) => openScreenWithPush(CONFIRM_NEW_PIN_SCREEN_KEY, { pin })}
      />
    </StyledWrapper>
  );
}
