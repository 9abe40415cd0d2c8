/*
 * Lays out one option as a row: a mark on the left if there is one, then a line with the title and
 * its badges, and the subtitle below. The component keeps no state and calls no hooks, which is
 * what lets a field run it outside React's rendering; a hook added here would break that use.
 */
import { StyleSheet, View } from 'react-native';

import type { ColorPairing } from '@/design-system/colorVariants';
import { QvBadge } from '@/design-system/QvBadge';
import { QvIcon } from '@/design-system/QvIcon';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { Circle } from '../../views/Circle';

export interface SelectValueItemProps {
  title?: string;
  icon?: string;
  /** Of a dot, where there is no icon. */
  color?: string;
  subtitle?: string;
  hideSubtitleInInput?: boolean;
  /**
   * The name is also the React key, so two badges of one option must not share it.
   */
  badges?: readonly { name: string; color: ColorPairing }[];
}

/** An option with its mark, badges and second line. */
export function SelectValueItem({
  title,
  icon,
  color,
  subtitle = '',
  hideSubtitleInInput = false,
  badges = [],
}: SelectValueItemProps) {
  // Fields also call it as a plain function, as their `renderValue`.
  'use no memo';
  // An icon wins over a colour. With neither, `mark` is undefined and its slot goes too, so the
  // texts start at the row's edge.
  const mark = icon ? <QvIcon name={icon} /> : color && <Circle size={14} color={color} />;
  return (
    <View style={styles.row}>
      {mark && <View style={styles.mark}>{mark}</View>}
      <View style={styles.texts}>
        <View style={styles.line}>
          <QvText numberOfLines={1} style={styles.title}>
            {title}
          </QvText>
          {badges.map((badge) => (
            <QvBadge key={badge.name} color={badge.color} emphasis="low">
              {badge.name}
            </QvBadge>
          ))}
        </View>
        {!hideSubtitleInInput && subtitle !== '' && (
          <QvText type={textTypes.body.smallRegular} color="gray600" numberOfLines={1}>
            {subtitle}
          </QvText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mark: { marginRight: 8 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1 },
});
