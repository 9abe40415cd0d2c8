import { QvButton } from '@/design-system/QvButton';
import { openScreenWithPush } from '@/shell/navigation';
import { DEVELOPMENT_SCREEN } from '@/shell/screenKeys';

import { type EnvironmentChoice, saveEnvironmentChoice } from '../environmentChoice';
import { LoginFormSSO } from './LoginFormSSO';

/** What the login screen offers to developers and testers alone. */
export const DeveloperLogin = ({ choice }: { choice: EnvironmentChoice }) => (
  <>
    <LoginFormSSO formValues={choice} onChangeUrl={saveEnvironmentChoice} />
    <QvButton
      variant="primary"
      emphasis="low"
      onPress={() => openScreenWithPush(DEVELOPMENT_SCREEN)}
    >
      Development screen
    </QvButton>
  </>
);
