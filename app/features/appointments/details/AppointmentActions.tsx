/*
 * Offers the edit and cancel icons of one visit. Editing opens the form with the visit's id, while
 * cancelling is left to CancelAction, which gets the state and functions of the caller's
 * cancelling object.
 */
import { StyleSheet, View } from 'react-native';

import { handleStatus } from '@/core/appointmentStatus';
import { isBefore, now } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';
import type { Appointment } from '@/store/appointments/types';

import { CancelAction } from './cancelling/CancelAction';
import type { Cancelling } from './cancelling/useCancelAppointment';

interface AppointmentActionsProps {
  appointment: Appointment;
  /**
   * Created by the caller and shared with it, so that the rest of the screen can react to the same
   * cancellation.
   */
  cancelling: Cancelling;
}

/** A cancelled visit stays as it is, and one that has begun can't be cancelled any more. */
export function AppointmentActions({ appointment, cancelling }: AppointmentActionsProps) {
  const { id, patient, start, status } = appointment;
  // A visit without a patient gets no actions either.
  if (!patient || handleStatus(status).isCanceled) return null;
  return (
    <View style={styles.actions}>
      <QvIcon
        name={QvIcons.ActionPen}
        isDisabled={cancelling.isCancelling}
        onPress={() => openScreenWithPush(SCREEN_KEY_APPOINTMENT_FORM, { appointmentId: id })}
        accessibilityLabel={loc.t('edit_generic')}
        testID="edit-button"
      />
      {start && isBefore(now(), start) && (
        <CancelAction appointment={appointment} {...cancelling} />
      )}
    </View>
  );
}

/**
 * Puts the icons side by side; a View stacks its children by default.
 */
const styles = StyleSheet.create({ actions: { flexDirection: 'row' } });
