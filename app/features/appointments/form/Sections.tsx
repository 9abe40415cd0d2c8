/*
 * Lays out the loaded form as cards in one scroll view: the patient, the visit's details and, for
 * a new visit, the communications. The chosen schedule, the visit's times and the payment flags
 * are derived here from the form's values and handed down, so that the sections work from the same
 * facts. Drawing comes in steps: the patient, start, recurrence and schedule first, the other
 * details once drawn passes 1, and the communications once it passes 2.
 */
import { StyleSheet, View } from 'react-native';

import { FormDateTimeInput } from '@/components/inputs/dates/formDates';
import { FormRow } from '@/components/inputs/FormRow';
import { useReadableWidth } from '@/components/layout/useReadableWidth';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { ListSectionHeader } from '@/components/list/ListSectionHeader';
import { useGrowingCount } from '@/components/loading/useGrowingCount';
import { loc } from '@/core/localisation';
import { lockFields, useIsSaving } from '@/design-system/forms/Form';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { palette } from '@/design-system/palette';
import { popToScreen } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';

import type { LoadedFormProps } from './AppointmentForm';
import { NotificationSwitches } from './notifications/NotificationSwitches';
import { OnlinePaymentInfo } from './OnlinePaymentInfo';
import { PatientField } from './patient/PatientField';
import { NoShowProtection } from './payment/NoShowProtection';
import { PaymentLinkSwitch } from './payment/PaymentLinkSwitch';
import { ChannelField } from './place/ChannelField';
import { RoomField } from './place/RoomField';
import { RecurrenceField } from './recurrence/RecurrenceField';
import { SameTimePanel } from './schedule/SameTimePanel';
import { ScheduleField } from './schedule/ScheduleField';
import { ServicesField } from './services/ServicesField';
import { getTimes } from './times';
import { useAppointmentValues } from './useAppointmentValues';
import { VoucherField } from './vouchers/VoucherField';

/**
 * Of the sections below, the patient field is the one that is given showsMissing.
 */
interface SectionsProps extends LoadedFormProps {
  /** Once the user has tried to save an incomplete form. */
  showsMissing: boolean;
}

/** The form's cards. They stay while it is saved, so that a failure finds every choice in its place. */
export function Sections({ params, schedules, showsMissing }: SectionsProps) {
  // Reads just the values that the derivations below need; the fields are given no value of their
  // own and look after themselves.
  const { scheduleId, isEditing, startDateTime, services } = useAppointmentValues(
    'scheduleId',
    'isEditing',
    'startDateTime',
    'services',
  );
  // Stays undefined while no id is chosen or the chosen one isn't in the list, so whatever takes
  // the schedule must cope without it.
  const schedule = schedules.find(({ id }) => id === scheduleId);
  // Compared with true so that a missing schedule or an unset setting counts as no online payment.
  const takesOnlinePayment = schedule?.isOnlinePaymentEnabled === true;
  // Rests on the chosen schedule's setting and not on a payment: an edited visit counts as soon as
  // its schedule takes online payment, a new one doesn't even then.
  const isPaidOnline = isEditing && takesOnlinePayment;
  // The same-time panel and the room field both spread this one result, so they look at the same
  // stretch of time.
  const times = getTimes(startDateTime, services);
  // The form opens with its upper half; what lies below follows at once.
  const drawn = useGrowingCount(3);
  // Caps the width of the content, which the page style then centres.
  const maxWidth = useReadableWidth();

  // Taps are handled while the keyboard is open, so a press on a switch or button isn't spent on
  // closing it. The saving state is read by a hook inside the props, so no early return may be put
  // above this one.
  return (
    <KeyboardAwareScrollView
      extraScrollHeight={17}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.page, { maxWidth }]}
      {...lockFields(useIsSaving())}
    >
      <ListSectionHeader>{loc.t('detalles_del_paciente')}</ListSectionHeader>
      <View style={styles.card}>
        <PatientField
          showsMissing={showsMissing}
          scheduleFacilityId={schedule?.facilityId ?? undefined}
          returnToForm={() => popToScreen(SCREEN_KEY_APPOINTMENT_FORM, params)}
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
        <SameTimePanel schedule={schedule} {...times} />
        <RecurrenceField />
        <ScheduleField {...{ schedules, schedule, isPaidOnline }} />
        {drawn > 1 && (
          <>
            <ServicesField isPaidOnline={isPaidOnline} />
            <VoucherField />
            <ChannelField schedule={schedule} />
            <RoomField {...times} />
            <FormRow>
              <FormInputField
                name="comments"
                label={loc.t('ehr_secretary_comments')}
                multiline
                autoCapitalize="sentences"
                testID="appointment-comments"
              />
            </FormRow>
            <NoShowProtection schedule={schedule} />
            {isPaidOnline && <OnlinePaymentInfo />}
          </>
        )}
      </View>
      {drawn > 2 && !isEditing && (
        <>
          <ListSectionHeader>{loc.t('booking_flow_communications_title')}</ListSectionHeader>
          <View style={styles.card}>
            <PaymentLinkSwitch isOnlinePaymentEnabled={takesOnlinePayment} />
            <NotificationSwitches schedule={schedule} />
          </View>
        </>
      )}
    </KeyboardAwareScrollView>
  );
}

/**
 * Full width together with the maxWidth given above and automatic side margins fills a narrow
 * screen and centres the content on a wide one.
 */
const styles = StyleSheet.create({
  page: { width: '100%', marginHorizontal: 'auto', paddingBottom: 32 },
  card: { padding: 16, backgroundColor: palette.white },
});
