/*
 * Stacks a title and an optional subtitle, each cut to one line, for the middle of a header. Only
 * the title has the header role for screen readers. An empty subtitle drops its spacer too, so the
 * title is centred alone.
 */
import { StyleSheet, View } from 'react-native';

import type { Alignment } from '../alignment';
import { QvSpacer } from '../QvSpacer';
import { QvText } from '../QvText';
import { textTypes } from '../typography';

interface HeaderTitleProps {
  title?: string;
  subtitle?: string;
  align?: Alignment;
}

export function HeaderTitle({ title = '', subtitle, align }: HeaderTitleProps) {
  return (
    <View style={styles.column}>
      <QvText
        type={textTypes.body.medium}
        align={align}
        numberOfLines={1}
        accessibilityRole="header"
      >
        {title}
      </QvText>
      {Boolean(subtitle) && (
        <>
          <QvSpacer size={0.5} />
          <QvText
            type={textTypes.body.smallRegular}
            color="gray600"
            align={align}
            numberOfLines={1}
          >
            {subtitle}
          </QvText>
        </>
      )}
    </View>
  );
}

/**
 * Fills the height of the bar to centre the texts in it, and takes the width that is left.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
