/*
 * Renders the sheet view in which a block is created or edited. The doctor's schedules are fetched
 * first and a skeleton holds the place until they arrive; only then is the form state built,
 * because its first values depend on them. The fields read and write the values of the surrounding
 * form through hooks, so just the schedules and the way back are passed down to them. Changes to
 * the times go through the blockTimes helpers, which adjust the other end where the two no longer
 * fit.
 */
import { StyleSheet, View } from 'react-native';

import { DateInput } from '@/components/inputs/dates/DateInput';
import { DateTimeInput } from '@/components/inputs/dates/DateTimeInput';
import { FormRow } from '@/components/inputs/FormRow';
import { FormTextField } from '@/components/inputs/formFields';
import { Switch } from '@/components/inputs/Switch';
import { Select } from '@/components/inputs/select/Select';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { Form, lockFields, useIsSaving, useSubmit } from '@/design-system/forms/Form';
import { useValues } from '@/design-system/forms/useValues';
import { palette } from '@/design-system/palette';
import type { Schedule } from '@/store/schedules/types';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';

import { EventDetailsSkeleton } from '../details/EventDetailsSkeleton';
import { EventHeader } from '../details/EventHeader';
import { BLOCK_DETAILS } from '../views';
import { withAllDay, withEnd, withStart } from './blockTimes';
import { findChosenId, listChoices, type ScheduleChoice } from './scheduleChoice';
import { type BlockFormInput, type BlockValues, useBlockForm } from './useBlockForm';

/** Opens with the doctor's schedules at hand, since a block without one can't be saved. */
export function BlockForm(props: Omit<BlockFormInput, 'schedules'>) {
  const { schedules, loading, doctorId } = useGetSchedules();
  const hideSheet = useHideSheet(SHEETS_IDS.BLOCK);
  // Missing schedules count as a failure only once a doctor is known and loading has ended; before
  // that they are still awaited.
  const hasFailed = Boolean(doctorId) && !loading && !schedules;

  useOnChange(hasFailed, () => {
    // The flag can also change back to false, and the check keeps such a recovery from closing the
    // sheet.
    if (hasFailed) hideSheet();
  });

  // LoadedForm mounts only with the schedules in hand, so its hooks can take the start values from
  // them on the first render.
  return schedules ? <LoadedForm {...props} schedules={schedules} /> : <EventDetailsSkeleton />;
}

function LoadedForm(props: BlockFormInput) {
  const { block, schedules, switchView } = props;
  const { form } = useBlockForm(props);
  // Handed on below only if the block has an id, as the details have nothing to fetch without one.
  const goBack = () => switchView(BLOCK_DETAILS, { id: block?.id });
  return (
    <Form form={form}>
      <Fields schedules={schedules} onGoBack={block?.id ? goBack : undefined} />
    </Form>
  );
}

interface FieldsProps {
  schedules: readonly Schedule[];
  /** To the details, for a block that exists. */
  onGoBack?: () => void;
}

function Fields({ schedules, onGoBack }: FieldsProps) {
  const { values, write } = useValues<BlockValues>();
  const { times } = values;
  const submit = useSubmit();
  // During a save the header swaps its actions for a spinner and the fields are locked, so that
  // the form stays as it was sent.
  const isSaving = useIsSaving();
  // One description serves both kinds of input, so the switch for whole days changes only which of
  // them is drawn. Each onConfirm writes the complete times, since the other end may have to move
  // too: in a block from 09:00 to 10:00, a start of 10:30 puts the end at 11:30.
  const dates = [
    {
      label: loc.t('fecha_de_inicio'),
      date: times.start,
      onConfirm: (start: Date) => write({ times: withStart(times, start) }),
    },
    {
      label: loc.t('fecha_de_finalizacion'),
      date: times.end,
      onConfirm: (end: Date) => write({ times: withEnd(times, end) }),
    },
  ];

  return (
    <View style={styles.form} testID="block-form">
      <EventHeader
        title={loc.t('bloquear')}
        isLoading={isSaving}
        onPressSave={submit}
        onGoBack={onGoBack}
      />
      <View style={styles.fields} {...lockFields(isSaving)}>
        <FormRow>
          <Select<ScheduleChoice>
            label={loc.t('calendario')}
            data={listChoices(schedules)}
            value={findChosenId(values.schedules, schedules)}
            itemLabelField="displayName"
            fallbackItemLabelField="name"
            renderValue={SelectValueItem}
            onChange={(id) => write({ schedules: [id] })}
            testID="block-schedule"
          />
        </FormRow>
        <FormRow>
          <Switch
            label={loc.t('todo_el_dia')}
            value={times.allDay}
            onValueChange={(allDay) => write({ times: withAllDay(times, allDay) })}
          />
        </FormRow>
        {dates.map(({ label, ...input }) => (
          <FormRow key={label}>
            {times.allDay ? (
              <DateInput label={label} {...input} />
            ) : (
              <DateTimeInput dateLabel={label} {...input} />
            )}
          </FormRow>
        ))}
        <FormTextField
          name="comments"
          label={loc.t('ehr_secretary_comments')}
          multiline
          autoCapitalize="sentences"
          testID="block-comments"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { backgroundColor: palette.white },
  fields: { padding: 16 },
});
