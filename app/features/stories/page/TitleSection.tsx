import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import type { WrappedStory } from '../getQvStories';
import { COLUMN_WIDTH, MARGIN } from '../layout';

type TitleSectionProps = Pick<WrappedStory, 'title' | 'secondarySubtitle' | 'darkMode'>;

/** Of the title's letters, as a part of their size. */
const LETTER_WIDTH = 0.56;

/** The largest size up to the usual one at which no word is broken: some languages have long ones. */
function fitWords(title: string, usualSize: number, width: number) {
  const longest = Math.max(...title.split(/\s/).map((word) => word.length));
  const fontSize = Math.min(usualSize, Math.floor(width / (longest * LETTER_WIDTH)));
  return { fontSize, lineHeight: Math.round(fontSize * 1.15) };
}

export function TitleSection({ title, secondarySubtitle, darkMode }: TitleSectionProps) {
  const width = Math.min(useWindowDimensions().width - 2 * MARGIN, COLUMN_WIDTH);
  const color = darkMode ? 'white' : 'gray900';
  return (
    <View style={styles.section}>
      <QvText
        type={textTypes.heading.h1SemiBold}
        color={color}
        style={fitWords(title, secondarySubtitle ? 28 : 42, width)}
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
});
