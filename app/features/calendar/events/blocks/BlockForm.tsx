import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateInput } from '@/components/inputs/dates/DateInput';
import { DateTimeInput } from '@/components/inputs/dates/DateTimeInput';
import { FormRow } from '@/components/inputs/FormRow';
import { Switch } from '@/components/inputs/Switch';
import { Select } from '@/components/inputs/select/Select';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { TextField } from '@/components/inputs/TextField';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';
import { EventDetailsSkeleton } from '../details/EventDetailsSkeleton';
import { EventHeader } from '../details/EventHeader';
import { BLOCK_DETAILS } from '../views';
import type { ScheduleChoice } from './scheduleChoice';
import { type BlockFormInput, useBlockForm } from './useBlockForm';

/** Opens with the doctor's schedules at hand, since a block without one can't be saved. */
export function BlockForm(props: Omit<BlockFormInput, 'schedules'>) {
  const { schedules, loading, doctorId } = useGetSchedules();
  const hideSheet = useHideSheet(SHEETS_IDS.BLOCK);
  const hasFailed = Boolean(doctorId) && !loading && !schedules;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for the failure
  useEffect(() => {
    if (hasFailed) hideSheet();
  }, [hasFailed]);

  return schedules ? <Fields {...props} schedules={schedules} /> : <EventDetailsSkeleton />;
}

function Fields(props: BlockFormInput) {
  const { block, switchView } = props;
  const form = useBlockForm(props);
  const { allDay, start, end, comments } = form.formState;
  const goBack = () => switchView(BLOCK_DETAILS, { id: block?.id });
  const dates = [
    {
      label: loc.t('fecha_de_inicio'),
      date: start,
      onConfirm: form.onSelectStartDate,
      testID: 'block-start',
    },
    {
      label: loc.t('fecha_de_finalizacion'),
      date: end,
      onConfirm: form.onSelectEndDate,
      testID: 'block-end',
    },
  ];

  return (
    <View style={styles.form} testID="block-form">
      <EventHeader
        title={loc.t('bloquear')}
        isLoading={form.isSaving}
        onPressSave={form.onSaveBlock}
        onGoBack={block?.id ? goBack : undefined}
      />
      <View style={styles.fields} pointerEvents={form.isSaving ? 'none' : 'auto'}>
        <FormRow>
          <Select<ScheduleChoice>
            label={loc.t('calendario')}
            data={form.schedulesList}
            value={form.selectedScheduleId}
            itemLabelField="displayName"
            fallbackItemLabelField="name"
            renderValue={SelectValueItem}
            onChange={form.onSelectSchedule}
            testID="block-schedule"
          />
        </FormRow>
        <FormRow>
          <Switch
            label={loc.t('todo_el_dia')}
            value={allDay}
            onValueChange={form.onChangeAllDay}
            testID="block-all-day"
          />
        </FormRow>
        {dates.map(({ label, ...input }) => (
          <FormRow key={input.testID}>
            {allDay ? (
              <DateInput label={label} {...input} />
            ) : (
              <DateTimeInput dateLabel={label} {...input} />
            )}
          </FormRow>
        ))}
        <TextField
          label={loc.t('ehr_secretary_comments')}
          value={comments}
          onChangeText={form.onChangeComment}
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
