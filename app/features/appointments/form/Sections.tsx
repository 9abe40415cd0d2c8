import { StyleSheet, View } from 'react-native';

import { FormDateTimeInput } from '@/components/inputs/dates/formDates';
import { FormRow } from '@/components/inputs/FormRow';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { ListSectionHeader } from '@/components/list/ListSectionHeader';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { popToScreen } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';

import type { LoadedFormProps } from './AppointmentForm';
import { PatientField } from './patient/PatientField';
import { RecurrenceField } from './recurrence/RecurrenceField';
import { ScheduleField } from './schedule/ScheduleField';
import { ServicesField } from './services/ServicesField';
import { useAppointmentValues } from './useAppointmentValues';

interface SectionsProps extends LoadedFormProps {
  isSaving: boolean;
}

/** The form's cards. They stay while it is saved, so that a failure finds every choice in its place. */
export function Sections({ params, schedules, isSaving }: SectionsProps) {
  const { scheduleId, isEditing } = useAppointmentValues('scheduleId', 'isEditing');
  const schedule = schedules.find(({ id }) => id === scheduleId);
  const isPaidOnline = isEditing && Boolean(schedule?.isOnlinePaymentEnabled);
  const returnToForm = () => popToScreen(SCREEN_KEY_APPOINTMENT_FORM, params);

  return (
    <KeyboardAwareScrollView
      extraScrollHeight={17}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
      pointerEvents={isSaving ? 'none' : 'auto'}
    >
      <ListSectionHeader>{loc.t('detalles_del_paciente')}</ListSectionHeader>
      <View style={styles.card}>
        <PatientField
          scheduleFacilityId={schedule?.facilityId ?? undefined}
          returnToForm={returnToForm}
        />
      </View>
      <ListSectionHeader>{loc.t('detalles_de_la_cita')}</ListSectionHeader>
      <View style={styles.card}>
        <FormRow>
          <FormDateTimeInput
            name="startDateTime"
            dateLabel={loc.t('day_period')}
            timeLabel={loc.t('new_time_period')}
            testID="appointment-start"
          />
        </FormRow>
        <RecurrenceField />
        <ScheduleField {...{ schedules, schedule, isPaidOnline }} />
        <ServicesField isPaidOnline={isPaidOnline} />
      </View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  card: { padding: 16, backgroundColor: palette.white },
});
