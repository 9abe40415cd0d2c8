/*
 * Lays out the start of the login: logo, title, login buttons, market picker and version.
 * useLoginScreen holds the chosen environment and whether a login is under way, while a shared
 * atom says whether the developer options show. The parts are handed the choice and send a changed
 * one back through changeChoice. While a login is under way, the login, QR and market buttons are
 * disabled and AnimatedLogo lies over the page.
 */
import { useAtom } from 'jotai';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { lazyScreen } from '@/components/loading/lazyScreen';
import { isDeveloperOptionActived } from '@/components/version/developerOptions';
import { VersionComponent } from '@/components/version/VersionComponent';
import { hideBootSplash } from '@/core/bootSplashState';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { isIOS } from '@/design-system/utilities';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_READ_QR } from '@/navigation/screens/shell';

import { AnimatedLogo } from './AnimatedLogo';
import { MarketPicker } from './MarketPicker';
import { PremiumUserLink } from './PremiumUserLink';
import { useLoginScreen } from './useLoginScreen';

const DeveloperLogin = lazyScreen(
  async () => (await import('../developerLogin/DeveloperLogin')).DeveloperLogin,
);

export function LoginScreen() {
  const { choice, changeChoice, authIsLoading, logIn } = useLoginScreen();
  const [showDeveloperOptions, setShowDeveloperOptions] = useAtom(isDeveloperOptionActived);
  const { countryCode, isTestVorta } = choice;
  // The content starts 18% down the window: a height of 800 gives a top padding of 144, in place
  // of the 24 that the content style sets on all sides.
  const { height } = useWindowDimensions();

  useOnChange(authIsLoading, hideBootSplash);

  // AnimatedLogo stands beside the dimmed view and not in it, since a view's opacity applies to
  // its children too. With isTestVorta the QR login is left out and the market can't be changed.
  // The picker knows only the country, so its change is spread over the whole choice to keep the
  // other fields.
  return (
    <View style={styles.page} testID="login-screen">
      <View style={[styles.page, authIsLoading && styles.busy]}>
        <ScrollView contentContainerStyle={[styles.content, { paddingTop: height * 0.18 }]}>
          <View style={[styles.logo, authIsLoading && styles.hidden]}>
            <QvIcon name={QvIcons.LogosKelvora} color="blue" size="xl" />
          </View>
          <QvText type={textTypes.heading.h1SemiBold} align="center" style={styles.title}>
            {loc.t('mobile_login_main_screen_title')}
          </QvText>
          <QvButton
            variant="primary"
            size="lg"
            disabled={authIsLoading}
            onPress={logIn}
            testID="login-button"
          >
            {loc.t('mobile_login_main_screen_cta_continue_to_login')}
          </QvButton>
          {!isTestVorta && (
            <QvButton
              size="lg"
              iconLeft={QvIcons.SymbolsQrCode}
              disabled={authIsLoading}
              onPress={() => openScreenWithPush(SCREEN_KEY_READ_QR)}
              testID="qr-login-button"
            >
              {loc.t('mobile_login_main_screen_login_with_QR')}
            </QvButton>
          )}
          {!isIOS && <PremiumUserLink countryCode={countryCode} />}
          {showDeveloperOptions && <DeveloperLogin choice={choice} onChange={changeChoice} />}
        </ScrollView>
        <MarketPicker
          countryCode={countryCode}
          onChange={(market) => changeChoice({ ...choice, countryCode: market })}
          isFixed={isTestVorta}
          disabled={authIsLoading}
        />
        <VersionComponent
          showDeveloperOptions={showDeveloperOptions}
          setShowDeveloperOptions={setShowDeveloperOptions}
        />
      </View>
      {authIsLoading && <AnimatedLogo />}
    </View>
  );
}

/**
 * The still logo is hidden by opacity and not removed, so that its space stays and the title and
 * buttons don't jump when a login begins.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  busy: { opacity: 0.7 },
  hidden: { opacity: 0 },
  // Starts at a fixed height, so that nothing moves when more appears below.
  content: {
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    padding: 24,
    gap: 16,
  },
  logo: { alignItems: 'center' },
  title: { marginBottom: 16 },
});
