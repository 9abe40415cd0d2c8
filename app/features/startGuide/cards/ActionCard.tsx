import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ColorName, palette } from '@/design-system/palette';
import { QvBadge } from '@/design-system/QvBadge';
import { QvIcon } from '@/design-system/QvIcon';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import { STATUS } from '@/store/startGuide/queries';

interface ActionCardProps {
  status?: number;
  title: string;
  /** How long the step takes. With it, an arrow invites to begin, until the step is done. */
  badge?: string;
  subtitle?: string;
  /** What can also be done of a step that is over. */
  children?: ReactNode;
  onPress: () => void;
  testID?: string;
}

const marks: Partial<Record<number, [QvIconName, ColorName, ColorName]>> = {
  [STATUS.isCompleted]: [QvIcons.ActionCheck, 'white', 'turquoise'],
  [STATUS.isLocked]: [QvIcons.ActionLock, 'gray500', 'transparent'],
};

/** A step of the guide: to be done, done, or not possible yet. */
export function ActionCard({
  status = STATUS.isTodo,
  title,
  badge,
  subtitle,
  children,
  onPress,
  testID,
}: ActionCardProps) {
  const mark = marks[status];
  const isInviting = Boolean(badge) && status !== STATUS.isCompleted;
  const content = (
    <>
      {mark && (
        <View style={[styles.mark, { backgroundColor: palette[mark[2]] }]}>
          <QvIcon name={mark[0]} size="sm" color={mark[1]} />
        </View>
      )}
      <View style={[styles.texts, mark && styles.besideMark]}>
        <QvText
          type={textTypes.body.medium}
          color={status === STATUS.isCompleted ? 'gray600' : 'gray900'}
        >
          {title}
        </QvText>
        {isInviting && (
          <QvBadge color="purple" emphasis="low">
            {badge}
          </QvBadge>
        )}
        {subtitle && (
          <QvText type={textTypes.body.smallRegular} color="gray600">
            {subtitle}
          </QvText>
        )}
        {children}
      </View>
      {isInviting && <QvIcon name="arrow-arrow-right" color="blue" />}
    </>
  );
  if (mark) {
    return (
      <View style={[styles.card, styles.over]} testID={testID}>
        {content}
      </View>
    );
  }
  return (
    <Touchable onPress={onPress} hasInnerRing style={[styles.card, styles.open]} testID={testID}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: 16, borderRadius: 16, gap: 12 },
  open: { borderWidth: 1, borderColor: palette.gray300, backgroundColor: palette.white },
  over: { alignItems: 'flex-start', backgroundColor: palette.gray100 },
  mark: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 4, alignItems: 'flex-start' },
  // The title's first line stands level with the mark.
  besideMark: { paddingTop: 4 },
});
