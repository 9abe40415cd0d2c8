/*
 * Shows the hours of one exception and offers to edit or delete it. The schedule's exceptions are
 * fetched and narrowed down to the date from the screen's parameters. Editing opens a form on its
 * own screen, while deleting is confirmed here and closes this screen afterwards. Both actions
 * share `isDeleting`, which disables them while a deletion runs.
 */
import { StyleSheet, View } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { useDeletion } from '@/components/saving/useDeletion';
import { Background } from '@/components/views/Background';
import { format, LONG_DATE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { ListItem } from '@/design-system/list/ListItem';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush, popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import {
  type SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL,
  SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT,
} from '@/navigation/screens/schedules';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { showAlert } from '@/platform/alert';
import { useMutation } from '@/store';
import { DELETE_EXCEPTION } from '@/store/schedules/mutations';
import { GET_SCHEDULE_EXCEPTIONS } from '@/store/schedules/queries';

import { getPeriodText } from '../hours/times';
import { getExceptionsForDate } from './byDate';

/** The hours of a date that differ from the week's; without them the week's apply again. */
export function ScheduleExceptionDetail({
  scheduleId = 0,
  scheduleName,
  exceptionsDate: date,
}: ScreenParams[typeof SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL]) {
  // The query and its variables are the same as in `useScheduleDetails`; there is no request for a
  // single date, so the filter runs here.
  const hours = useFetched(GET_SCHEDULE_EXCEPTIONS, {
    variables: { scheduleId },
    // A null list is passed on as null and is not turned into an empty one: "no answer" stays
    // distinct from "no periods on this date".
    select: (data) => data.getExceptions && getExceptionsForDate(date, data.getExceptions),
  });
  const { isDeleting, askToDelete } = useExceptionDeletion(scheduleId, date);
  // The edit screen calls its parameter `date`, whereas this one receives it as `exceptionsDate`.
  const edit = () =>
    openScreenWithPush(SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT, { scheduleId, scheduleName, date });

  // Header and footer stand outside `FetchedView`. The title comes from the parameters, so it
  // needs no fetched data.
  return (
    <Background type="secondary">
      <QvScreenHeader
        safeArea
        align="left"
        title={getCapitalisedString(format(date, LONG_DATE_FORMAT))}
        subtitle={scheduleName}
        onGoBack={popScreen}
        ContentRight={
          <QvLink onPress={edit} disabled={isDeleting} testID="edit-exception">
            {loc.t('edit')}
          </QvLink>
        }
      />
      <FetchedView fetched={hours}>
        {(periods) => (
          <StretchedScrollView>
            <ResponsiveContainer>
              {periods.map((period) => (
                <View key={period.id}>
                  <ListItem>
                    <QvText type={textTypes.body.medium}>{getPeriodText(period)}</QvText>
                  </ListItem>
                  <QvDivider />
                </View>
              ))}
            </ResponsiveContainer>
          </StretchedScrollView>
        )}
      </FetchedView>
      <View style={styles.footer}>
        <QvButton
          variant="danger"
          isLoading={isDeleting}
          disabled={isDeleting}
          onPress={askToDelete}
        >
          {loc.t('calendar_configuration_schedule_exceptions_cta_delete')}
        </QvButton>
      </View>
    </Background>
  );
}

/**
 * Splits deleting into a question and the act: `askToDelete` opens the alert, and its destructive
 * button alone leads to `deleteNow`.
 */
function useExceptionDeletion(scheduleId: number, exceptionDate: string) {
  const { action: deleteException } = useMutation(DELETE_EXCEPTION);
  const { isDeleting, remove } = useDeletion();
  const close = useCloseScreen();

  const deleteNow = () =>
    remove(async () => {
      // The request names the schedule and the date, not a period, so a date with hours at 09:00
      // and 15:00 is deleted as a whole.
      await deleteException({ variables: { scheduleId, exceptionDate } });
      // Stands after the `await` so that the screen stays open if the deletion throws.
      close();
    });
  // The cancel button has no `onPress`, so choosing it runs nothing here.
  const askToDelete = () =>
    showAlert('', loc.t('calendar_configuration_schedule_exceptions_modal_delete_title'), [
      {
        text: loc.t('calendar_configuration_schedule_exceptions_modal_delete_cta_no'),
        style: 'cancel',
      },
      {
        text: loc.t('calendar_configuration_schedule_exceptions_modal_delete_cta_yes'),
        style: 'destructive',
        onPress: deleteNow,
      },
    ]);
  return { isDeleting, askToDelete };
}

const styles = StyleSheet.create({ footer: { padding: 16 } });
