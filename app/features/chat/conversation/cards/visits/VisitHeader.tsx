/*
 * Shows a visit's service, time and address at the top of its card, with the time and address
 * struck through once they no longer hold.
 */
import { StyleSheet } from 'react-native';

import { APPOINTMENT_HOUR, format } from '@/core/dates';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import type { MessageVisit } from '../../requests/cardQueries';

interface VisitHeaderProps {
  visit: MessageVisit;
  /** The time and the place hold no more. */
  isOver: boolean;
}

export function VisitHeader({ visit, isOver }: VisitHeaderProps) {
  const { serviceName, startDateTime } = visit;
  // An empty appointment address gives way to the other one too, which ?? wouldn't do.
  const address = visit.appointmentAddress || visit.address;
  // Shared by both lines, so they are struck through together; the service's name never is. When
  // the visit isn't over the style is false, which React Native ignores.
  const line = { type: textTypes.body.smallRegular, style: isOver && styles.over };
  return (
    <>
      <QvText type={textTypes.body.smallMedium} testID="visit-details-header-service-name">
        {serviceName}
      </QvText>
      {startDateTime && (
        <QvText {...line} testID="visit-details-header-service-time">
          {format(startDateTime, APPOINTMENT_HOUR)}
        </QvText>
      )}
      {address && (
        <QvText {...line} testID="visit-details-header-service-address">
          {address}
        </QvText>
      )}
    </>
  );
}

const styles = StyleSheet.create({ over: { textDecorationLine: 'line-through' } });
