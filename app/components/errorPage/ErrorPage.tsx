/*
 * Draws a full page with a picture, an explanation and a reload button. It keeps no state of its
 * own: what a reload means is up to the caller. The texts scroll, while the footer with the button
 * lies outside the scroll view and so stays in reach on small screens or with large type.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvSpacer } from '@/design-system/QvSpacer';
import { Roboto } from '@/design-system/ScaledText';

import { Footer } from '../footer/Footer';
import { ResponsiveContainer } from '../layout/ResponsiveContainer';
import { Background } from '../views/Background';

const illustration = require('@/assets/images/errors/error.png');

/** Stands in for the whole app when drawing has failed. */
export function ErrorPage({ onClickReload }: { onClickReload: () => void }) {
  return (
    <Background type="secondary">
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <ResponsiveContainer>
          <Image source={illustration} resizeMode="contain" style={styles.illustration} />
          <Roboto size="3xl" accessibilityRole="header">
            {loc.t('mobile_error_page_title')}
          </Roboto>
          <QvSpacer size={3} />
          <Roboto color="gray600">{loc.t('mobile_error_page_description')}</Roboto>
          <QvSpacer size={1} />
          <Roboto color="gray600">{loc.t('mobile_error_page_description_2')}</Roboto>
        </ResponsiveContainer>
      </ScrollView>
      <Footer>
        <QvButton variant="primary" onPress={() => onClickReload()}>
          {loc.t('mobile_error_page_button_title')}
        </QvButton>
      </Footer>
    </Background>
  );
}

/**
 * The picture is half as high as it is wide, up to a limit: 360 wide gives 180 high, while 800
 * would give 400 and is held at 320.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 16 },
  illustration: {
    width: '100%',
    height: 'auto',
    maxHeight: 320,
    aspectRatio: 2,
    marginVertical: 25,
  },
});
