import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system';
import { popScreen } from '@/shell/navigation';

import { EnterPin } from './EnterPin';
import { PinDescription, PinTitle } from './PinTexts';
import { StyledWrapper } from './StyledWrapper';

interface RepeatPinScreenProps {
  onCodeConfirmed: (code: string) => Promise<void>;
  pinError: boolean;
  testID?: string;
}

export function RepeatPinScreen({ onCodeConfirmed, pinError, testID }: RepeatPinScreenProps) {
  return (
    <StyledWrapper testID={testID}>
      <QvScreenHeader onGoBack={popScreen} />
      <EnterPin
        title={
          <PinTitle>{loc.t('app-for-doctors-pin-access-configuration-confirm-PIN-title')}</PinTitle>
        }
        description={
          <PinDescription>
            {loc.t('app-for-doctors-pin-access-configuration-confirm-pin-text')}
          </PinDescription>
        }
        onFulfill={onCodeConfirmed}
        pinError={pinError}
      />
    </StyledWrapper>
  );
}
