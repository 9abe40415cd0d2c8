/*
 * Shows a notice above the week's hours until it is closed for the given schedule. The component
 * holds no state of its own: closing runs a mutation with the schedule's id, and the notice goes
 * once the queried list contains that id.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useMutation, useQuery } from '@/store';
import { ADD_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_ID } from '@/store/schedules/mutations';
import { GET_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_IDS } from '@/store/schedules/queries';

/** Only the usual week shows; once closed, the notice stays away for this schedule. */
export function TemplateNotice({ scheduleId }: { scheduleId: number }) {
  const { data } = useQuery(GET_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_IDS);
  const { action: dismiss } = useMutation(ADD_DISMISSED_TEMPLATE_WORK_PERIODS_WARNING_SCHEDULE_ID);
  // Without data the list counts as empty, so the notice shows. The ids have to be numbers, since
  // `includes` doesn't convert: '12' would not match 12.
  const dismissed: readonly unknown[] = data?.dismissedTemplateWorkperiodsWarningScheduleIds ?? [];
  // This return has to stay below both hooks, which must run on every render in the same order.
  if (dismissed.includes(scheduleId)) return null;
  return (
    <View style={styles.notice}>
      <QvText type={textTypes.body.smallRegular} style={styles.text}>
        {loc.t(
          'doctor_app_acccount_my_calendars_address_details_pop_up_only_regular_working_hours',
        )}
      </QvText>
      <QvIcon
        name={QvIcons.ActionClose}
        accessibilityLabel={loc.t('close')}
        onPress={() => dismiss({ variables: { scheduleId } })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 24,
    backgroundColor: palette.blueLight,
  },
  text: { flex: 1 },
});
