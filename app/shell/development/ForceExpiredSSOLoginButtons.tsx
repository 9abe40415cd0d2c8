/*
 * Swaps the access or the refresh token of the running session for a dummy, to try out how the app
 * copes with an expired one. Each button spoils one token and leaves the other alone.
 */
import { setLocalStorageTokens } from '@/core/session/storedTokens';
import {
  getStateAuthTokens,
  type StateAuthTokens,
  setStateAuthTokens,
} from '@/core/session/tokens';
import { QvButton } from '@/design-system/QvButton';

import { Section } from './Section';

/** As long as a real token, and no server's. */
const DUMMY_TOKEN = 'Expired0'.repeat(11).slice(0, 86);

/** The next request finds out; so does the next launch. */
async function spoilTokens(spoilt: StateAuthTokens) {
  // The order of the spreads matters: the dummy has to override the present token, while the rest
  // of the set is kept.
  const tokens = { ...getStateAuthTokens(), ...spoilt };
  setStateAuthTokens(tokens);
  await setLocalStorageTokens(tokens);
}

export const ForceExpiredSSOLoginButtons = () => (
  <Section
    title="Expire Access and Refresh tokens"
    description="Click on the button to simulate Access or SSO token to expire in the local cache."
  >
    <QvButton onPress={() => spoilTokens({ accessToken: DUMMY_TOKEN })}>
      Expire Access token
    </QvButton>
    <QvButton onPress={() => spoilTokens({ refreshToken: DUMMY_TOKEN })}>
      Expire Refresh token
    </QvButton>
  </Section>
);
