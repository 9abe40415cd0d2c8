/*
 * Shows a title with its periods stacked at the right and a divider below, for a weekday as well
 * as for a date with an exception. An empty list of periods gives a grey text instead. The caret
 * depends on `onPress`, so a row that leads nowhere has none.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { ListItem, type ListItemProps } from '@/design-system/list/ListItem';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';

import { getPeriodText } from '../hours/times';

interface HoursRowProps extends Pick<ListItemProps, 'onPress' | 'testID'> {
  title: string;
  /**
   * `id` may be missing, so the key joins it with `start`: two periods without an id that start at
   * 08:00 and 14:00 still get different keys.
   */
  periods: readonly { id?: number | string | null; start: string; end: string }[];
}

/** A day with its hours, one below the other. */
export const HoursRow = ({ title, periods, ...rest }: HoursRowProps) => (
  <>
    <ListItem
      {...rest}
      renderRight={
        <View style={styles.right}>
          <View>
            {periods.map((period) => (
              <QvText key={`${period.id} ${period.start}`} align="right">
                {getPeriodText(period)}
              </QvText>
            ))}
            {periods.length === 0 && <QvText color="gray600">{loc.t('off_app_doctors')}</QvText>}
          </View>
          {rest.onPress && <QvIcon name={QvIcons.CaretCaretRight} size="xs" />}
        </View>
      }
    >
      <QvText>{title}</QvText>
    </ListItem>
    <QvDivider />
  </>
);

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
