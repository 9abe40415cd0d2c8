/*
 * Lays out the main page of the reminder form: a header with the save button above the title,
 * start, notes and patient. It holds no values itself. The fields reach the form around them by
 * their names, which have to match the keys of the form's values, so the page must be rendered
 * inside `Form`.
 */
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { FormDateTimeInput } from '@/components/inputs/dates/formDates';
import { FormRow } from '@/components/inputs/FormRow';
import { FormTextField } from '@/components/inputs/formFields';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { loc } from '@/core/localisation';
import { lockFields, useIsSaving, useSubmit } from '@/design-system/forms/Form';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { palette } from '@/design-system/palette';
import { QvSpacer } from '@/design-system/QvSpacer';

import { EventHeader } from '../details/EventHeader';
import { FormPatientField } from './FormPatientField';

/**
 * Passed on as the `maxLength` of the notes.
 */
const LONGEST_DESCRIPTION = 4000;

interface FormFieldsProps {
  /**
   * Only the patient field needs it, to open the list and come back.
   */
  switchView: SwitchView;
  /** To the details, for a reminder that exists. */
  onGoBack?: () => void;
}

export function FormFields({ switchView, onGoBack }: FormFieldsProps) {
  // A single field error is enough to disable the save button, whichever field it belongs to.
  const { errors } = useFormState();
  const submit = useSubmit();
  // One flag drives both the header's loading state and the lock on the fields during a save.
  const isSaving = useIsSaving();
  return (
    <View style={styles.form}>
      <EventHeader
        title={loc.t('reminder')}
        isLoading={isSaving}
        isDisabled={Object.keys(errors).length > 0}
        onPressSave={submit}
        onGoBack={onGoBack}
      />
      <View style={styles.fields} {...lockFields(isSaving)}>
        <FormInputField name="title" label={`${loc.t('title_generic')}*`} testID="reminder-title" />
        <QvSpacer size={4} />
        <FormRow>
          <FormDateTimeInput
            name="start"
            dateLabel={loc.t('day_period')}
            timeLabel={loc.t('new_time_period')}
          />
        </FormRow>
        <FormRow>
          <FormTextField
            name="description"
            label={loc.t('notes')}
            multiline
            maxLength={LONGEST_DESCRIPTION}
            testID="reminder-description"
          />
        </FormRow>
        <FormPatientField name="patient" switchView={switchView} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { backgroundColor: palette.white },
  fields: { padding: 16 },
});
