/*
 * Puts the development tools on one scrolling page and picks them by whether a user is logged in.
 * The build number and the analytics switch are there in both cases. A session adds the messaging
 * token and the buttons that spoil its tokens; without one there is a login by QR code token
 * instead. The tools take no props, so they can be moved or removed one by one.
 */
import { StyleSheet } from 'react-native';

import { useAuthTokens } from '@/auth/useAuthTokens';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { QvText } from '@/design-system/QvText';
import { popScreen } from '@/navigation';
import { buildNumber } from '@/platform/device';

import { AnalyticsEventsCheckbox } from './AnalyticsEventsCheckbox';
import { FCMToken } from './FCMToken';
import { ForceExpiredSSOLoginButtons } from './ForceExpiredSSOLoginButtons';
import { QrCodeTokenLogin } from './QrCodeTokenLogin';
import { Section } from './Section';

/** Tools of developers and testers, which is why its texts aren't translated. */
export function DevelopmentScreen() {
  // When this flag changes, the tools in the middle are swapped and lose their local state.
  const { isUserLoggedIn } = useAuthTokens();
  return (
    <SafeAreaContainer>
      <QvScreenHeader title="Development Screen" align="left" onGoBack={popScreen} />
      <KeyboardAwareScrollView contentContainerStyle={styles.column}>
        <Section title="Build Number">
          <QvText>{buildNumber}</QvText>
        </Section>
        {isUserLoggedIn ? (
          <>
            <FCMToken />
            <ForceExpiredSSOLoginButtons />
          </>
        ) : (
          <QrCodeTokenLogin />
        )}
        <AnalyticsEventsCheckbox />
      </KeyboardAwareScrollView>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({ column: { padding: 16, gap: 32 } });
