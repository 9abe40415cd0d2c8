/*
 * Draws a visit as a card that bounces when it is the event just saved or opened. The caller
 * supplies the colours, but the visit's status can overrule them. A cancelled visit keeps its
 * hours and can still be pressed, while its card turns gray, its texts are struck through and its
 * icons go.
 */
import { StyleSheet, View } from 'react-native';

import { handleStatus } from '@/core/appointmentStatus';
import { getPatientFullName } from '@/core/utils/texts';
import { palette } from '@/design-system/palette';
import { Touchable } from '@/design-system/Touchable';

import { openAppointmentDetails } from '../openDetails';
import type { AppointmentItem } from '../requests/types';
import { EVENT_TYPE } from '../shared/constants';
import { AnimatedSlot } from './AnimatedSlot';
import { AppointmentIcons } from './AppointmentIcons';
import { SlotTexts } from './SlotTexts';
import { getTimeSlotRange } from './timeRange';

export interface AppointmentSlotProps {
  appointment: AppointmentItem;
  marginRight?: number;
  /** Takes the place of opening the visit's page. */
  onPress?: () => void;
}

interface AppointmentCardProps extends AppointmentSlotProps {
  colors: { baseColor: string; eventColor: string };
}

/** The time range, one blank, then a comma and the service when there is one. */
export function getAppointmentSubtitle({ start, end, service }: AppointmentItem) {
  const range = start ? getTimeSlotRange({ start, end }) : '';
  // From 9:05 to 10:00 with the service "Massage" this gives "9:05 - 10:00 , Massage". Without a
  // start the range is empty, so the result is too, and `SlotTexts` leaves out the second line.
  return range && `${range} ${service?.name ? `, ${service.name}` : ''}`;
}

/**
 * Without `onPress`, a press opens the visit's page by id. Patient, hours and service go along
 * when there is a start; otherwise the id goes alone.
 */
export function AppointmentCard({
  appointment,
  colors,
  marginRight = 7,
  onPress,
}: AppointmentCardProps) {
  const { id, start, end, patient, service, schedule, status } = appointment;
  // The spread turns a missing patient into an empty object.
  const patientName = getPatientFullName({ ...patient });
  const { baseColor, eventColor } = colors;
  const { isCanceled } = handleStatus(status);
  const backgroundColor = isCanceled ? palette.gray200 : eventColor;

  return (
    <AnimatedSlot eventType={EVENT_TYPE.APPOINTMENT} id={id} start={start}>
      <Touchable
        onPress={
          onPress ??
          (() =>
            openAppointmentDetails(
              id,
              start ? { patientName, start, end, service: service?.name } : undefined,
            ))
        }
        hasInnerRing
        testID="agenda-appointment"
        style={[styles.card, { marginRight, backgroundColor }]}
      >
        <View style={styles.texts}>
          <SlotTexts
            title={patientName}
            subtitle={getAppointmentSubtitle(appointment)}
            color={isCanceled ? baseColor : 'black'}
            isStruckThrough={isCanceled}
          />
        </View>
        {!isCanceled && (
          <AppointmentIcons
            appointment={appointment}
            isVirtual={schedule?.isVirtual}
            color="black"
          />
        )}
      </Touchable>
    </AnimatedSlot>
  );
}

/**
 * The texts take 80% of the card's width and the icons share what is left, so a long name cannot
 * push them out.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    paddingLeft: 8,
    paddingRight: 6,
    paddingVertical: 4,
    borderRadius: 4,
  },
  texts: { width: '80%' },
});
