import { StyleSheet, View } from 'react-native';

import { handleStatus } from '@/core/appointmentStatus';
import { getLongDateFormat, isBefore, now } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush, popScreen } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';
import type { Appointment } from '@/store/appointments/types';

import { Bar } from './AppointmentSkeleton';
import { CancelAction } from './cancelling/CancelAction';
import type { Cancelling } from './cancelling/useCancelAppointment';

interface HeaderProps {
  appointment?: Appointment;
  start?: string | null;
  showSkeleton: boolean;
  cancelling: Cancelling;
}

export function AppointmentDetailsHeader({
  appointment,
  start,
  showSkeleton,
  cancelling,
}: HeaderProps) {
  return (
    <QvHeader
      size="md"
      align="left"
      safeArea
      onGoBack={showSkeleton ? () => {} : popScreen}
      renderContent={
        <View style={styles.texts}>
          <QvText type={textTypes.heading.h3SemiBold} numberOfLines={1} accessibilityRole="header">
            {loc.t('detalles_de_la_cita')}
          </QvText>
          {start ? (
            <QvText
              type={textTypes.body.smallRegular}
              color="gray600"
              numberOfLines={1}
              testID="date-string"
            >
              {getCapitalisedString(getLongDateFormat(start))}
            </QvText>
          ) : (
            <Bar width="80%" height={18} />
          )}
        </View>
      }
      renderRight={
        appointment && (
          <Actions appointment={appointment} isDisabled={showSkeleton} cancelling={cancelling} />
        )
      }
    />
  );
}

interface ActionsProps {
  appointment: Appointment;
  isDisabled: boolean;
  cancelling: Cancelling;
}

/** A cancelled visit stays as it is, and one that has begun can't be cancelled any more. */
function Actions({ appointment, isDisabled, cancelling }: ActionsProps) {
  const { id, patient, start, status } = appointment;
  if (!patient || handleStatus(status).isCanceled) return null;
  return (
    <View style={styles.actions}>
      <QvIcon
        name={QvIcons.ActionPen}
        isDisabled={isDisabled}
        onPress={() => openScreenWithPush(SCREEN_KEY_APPOINTMENT_FORM, { appointmentId: id })}
        accessibilityLabel={loc.t('edit_generic')}
        testID="edit-button"
      />
      {start && isBefore(now(), start) && (
        <CancelAction appointment={appointment} isDisabled={isDisabled} {...cancelling} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  actions: { flexDirection: 'row' },
});
