/*
 * Shows a one-page introduction to the AI notes: picture, badge, title, text and one button.
 * Opening it is what counts as having seen it, since the device's flag is set on mount and not on
 * closing. The header's close control and the button both just pop the screen, so neither leads on
 * to a recording or to notes.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { palette } from '@/design-system/palette';
import { QvBadge } from '@/design-system/QvBadge';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

import { IntroductionPicture } from './IntroductionPicture';
import { noteIntroduction } from './introduction';

/** Tells once where the AI notes are. */
export function AIAssistantModal() {
  // The save isn't awaited and its failure is swallowed, so storage trouble can't hold up the
  // event or the screen. A flag that wasn't stored may let the introduction come up again later.
  useOnMount(() => {
    noteIntroduction();
    trackEvent('dappAIAssistant', 'showInitialModal');
  });

  return (
    <View style={styles.screen}>
      <QvHeader safeArea onClose={popScreen} />
      <View style={styles.body}>
        <View style={styles.picture}>
          <IntroductionPicture />
        </View>
        <View style={styles.texts}>
          <QvBadge color="purple" emphasis="low">
            {loc.t('ai_assistant_in_doctors_app_badge_new')}
          </QvBadge>
          <QvText type={textTypes.heading.h3SemiBold} align="center" accessibilityRole="header">
            {loc.t('ai_assistant_in_doctors_notes_in_app_modal_title')}
          </QvText>
          <QvText color="gray600" align="center">
            {loc.t('ai_assistant_in_doctors_notes_in_app_modal_desc')}
          </QvText>
        </View>
        <QvButton variant="primary" onPress={popScreen}>
          {loc.t('ai_assistant_in_doctors_app_modal_cta')}
        </QvButton>
      </View>
    </View>
  );
}

/**
 * The body fills a narrow screen and stops at 600 on a wide one: at a width of 800 it is centred
 * with 100 free on either side.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  body: { flex: 1, gap: 24, width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16 },
  // The first to make way when there is little room.
  picture: { flex: 1, minHeight: 0 },
  texts: { alignItems: 'center', gap: 8 },
});
