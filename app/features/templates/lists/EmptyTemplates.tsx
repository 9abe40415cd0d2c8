/*
 * Invites the doctor to write a first template, with an icon, a line of text and a button.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';

/**
 * Where the button leads is left to the caller, so the same block serves each list that shows it.
 */
export const EmptyTemplates = ({ onAdd }: { onAdd: () => void }) => (
  <View style={styles.block}>
    <View style={styles.circle}>
      <QvIcon name={QvIcons.ContentBubbleChatText} size="3xl" color="blueDark" />
    </View>
    <QvText color="gray600" align="center">
      {loc.t('messages_settings_page_your_templates_empty_state')}
    </QvText>
    <QvButton onPress={onAdd}>
      {loc.t('messages_settings_page_your_templates_empty_state_cta')}
    </QvButton>
  </View>
);

/**
 * The radius is half of the 80 px side, which makes the square a circle; a change of size has to
 * change both.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, paddingHorizontal: 32, paddingVertical: 24 },
  circle: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blueLight,
  },
});
