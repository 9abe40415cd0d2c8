/*
 * Puts the environment form above a button that opens the development screen. It keeps no state:
 * the choice comes from the caller, and changes go back through `onChange`.
 */
import { QvButton } from '@/design-system/QvButton';
import { openScreenWithPush } from '@/navigation';
import { DEVELOPMENT_SCREEN } from '@/navigation/screens/shell';

import type { EnvironmentChoice } from '../environmentChoice';
import { LoginFormSSO } from './LoginFormSSO';
import type { OnChangeUrl } from './useTestVorta';

/**
 * The form shows a change only once the caller passes it back as the new `choice`.
 */
interface DeveloperLoginProps {
  choice: EnvironmentChoice;
  onChange: OnChangeUrl;
}

/** What the login screen offers to developers and testers alone. */
export const DeveloperLogin = ({ choice, onChange }: DeveloperLoginProps) => (
  <>
    <LoginFormSSO formValues={choice} onChangeUrl={onChange} />
    <QvButton
      variant="primary"
      emphasis="low"
      onPress={() => openScreenWithPush(DEVELOPMENT_SCREEN)}
    >
      Development screen
    </QvButton>
  </>
);
