/*
 * Shows why an update is needed and, where the store can be opened, a button to it. On mounting it
 * hides the splash, which would otherwise cover it, and asks once whether the store link works.
 * Leaving is up to useWallAppStateChange, which checks the wall again when the app's state changes
 * and resets to the launch screen once it is down.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Footer } from '@/components/footer/Footer';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { hideBootSplash } from '@/core/bootSplashState';
import { loc } from '@/core/localisation';
import { error as logError } from '@/core/logger';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { platformOS } from '@/platform/device';
import { canOpenLink, openLink } from '@/platform/links';
import { settings } from '@/platform/settings';

import { ListItem } from './ListItem';
import { useWallAppStateChange } from './useWallAppStateChange';

/**
 * Any platform other than iOS gets the Android page.
 */
const storePage = settings.storePages[platformOS === 'ios' ? 'ios' : 'android'];

/**
 * A function, so the texts are looked up at drawing time and not when the module loads, which may
 * be before the locale is set up. Icons serve as list keys, so each must differ.
 */
const getReasons = () => [
  {
    icon: QvIcons.ToggleFlowerStar,
    title: loc.t('mobile_please_update_app_screen_features_title'),
    subtitle: loc.t('mobile_please_update_app_screen_features_descr'),
  },
  {
    icon: QvIcons.ActionShield,
    title: loc.t('mobile_please_update_app_screen_errors_title'),
    subtitle: loc.t('mobile_please_update_app_screen_errors_descr'),
  },
  {
    icon: QvIcons.SymbolsThunder,
    title: loc.t('mobile_please_update_app_screen_performance_title'),
    subtitle: loc.t('mobile_please_update_app_screen_performance_descr'),
  },
];

/**
 * A failure is caught and logged here, so the button's handler leaves no rejected promise behind.
 */
const openStore = () =>
  openLink(storePage).catch((failure) =>
    logError({ message: 'Error accessing the store', data: failure, track: true }),
  );

/** Stands in the way of a version that may no longer be used; there is no way around it. */
export function UpgradeWall() {
  // False until the link check answers. A failed check is swallowed and leaves it false, so no
  // button appears that might lead nowhere.
  const [canOpenStore, setCanOpenStore] = useState(false);
  useWallAppStateChange();
  useEffect(() => {
    hideBootSplash();
    canOpenLink(storePage).then(setCanOpenStore, () => undefined);
  }, []);

  // Only the reasons scroll: the title stays above them, and the footer lies outside the page, so
  // the button remains in view on small screens.
  return (
    <SafeAreaContainer>
      <View style={styles.page}>
        <ResponsiveContainer style={styles.content}>
          <QvText type={textTypes.heading.h2SemiBold} style={styles.title}>
            {loc.t('mobile_please_update_app_screen_title')}
          </QvText>
          <ScrollView>
            {getReasons().map((reason) => (
              <ListItem key={reason.icon} {...reason} />
            ))}
          </ScrollView>
        </ResponsiveContainer>
      </View>
      {canOpenStore && (
        <Footer>
          <QvButton variant="primary" onPress={openStore}>
            {loc.t('mobile_please_update_app_screen_cta')}
          </QvButton>
        </Footer>
      )}
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16 },
  content: { flex: 1 },
  title: { marginVertical: 16 },
});
