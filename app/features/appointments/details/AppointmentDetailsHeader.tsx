/*
 * Draws the top bar of the details: a fixed title, under it the capitalised long date, and at the
 * right whatever actions the caller hands in. Until a start is known, a grey bar holds the place
 * of the date.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getLongDateFormat } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

import { Bar } from './AppointmentSkeleton';

interface HeaderProps {
  /** Its arrow rests until the visit is there. */
  isWaiting: boolean;
  /**
   * Null, undefined and an empty string count alike as unknown and leave the grey bar in place.
   */
  start?: string | null;
  actions?: ReactNode;
}

/**
 * While waiting, the arrow gets a function that does nothing, so it stays in view but a press
 * leads nowhere.
 */
export const AppointmentDetailsHeader = ({ isWaiting, start, actions }: HeaderProps) => (
  <QvHeader
    size="md"
    align="left"
    safeArea
    onGoBack={isWaiting ? () => {} : popScreen}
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
    renderRight={actions}
  />
);

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
});
