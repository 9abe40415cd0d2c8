import { StyleSheet, View } from 'react-native';

import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import type { WrappedStory } from '../getQvStories';

type TitleSectionProps = Pick<WrappedStory, 'title' | 'secondarySubtitle' | 'darkMode'>;

export function TitleSection({ title, secondarySubtitle, darkMode }: TitleSectionProps) {
  const color = darkMode ? 'white' : 'gray900';
  return (
    <View style={styles.section}>
      <QvText
        type={textTypes.heading.h1SemiBold}
        color={color}
        style={secondarySubtitle ? styles.smaller : styles.title}
        role="heading"
      >
        {title}
      </QvText>
      {secondarySubtitle && <QvText color={color}>{secondarySubtitle}</QvText>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 16, gap: 12 },
  title: { fontSize: 42, lineHeight: 48 },
  smaller: { fontSize: 28, lineHeight: 36 },
});
