import { Animated, type DimensionValue, StyleSheet, View } from 'react-native';

import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { ListSectionHeader } from '@/components/list/ListSectionHeader';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { usePulse } from '@/design-system/usePulse';
import type { KnownOfAppointment } from '@/navigation/screens/appointments';

import { DateItem } from './rows/DateItem';
import { DetailsItem } from './rows/DetailsItem';

/**
 * Rows under the second header, real and outlined together. With a known date and service 6 - 1 -
 * 1 = 4 outlines remain, with a date alone 5, and with nothing known 6.
 */
const ROWS = 6;

/** The outline of a visit while it loads, with what is known of it already. */
export function AppointmentSkeleton({ known }: { known?: KnownOfAppointment }) {
  return (
    <View style={styles.page} testID="loading">
      <ResponsiveContainer noPadding>
        <ListSectionHeader>{loc.t('detalles_del_paciente')}</ListSectionHeader>
        {known?.patientName ? (
          <DetailsItem icon="human-user" title={known.patientName}>
            <Bar width="40%" height={16} />
          </DetailsItem>
        ) : (
          <Outlines count={1} />
        )}
        <ListSectionHeader>{loc.t('detalles_de_la_cita')}</ListSectionHeader>
        {known && <DateItem start={known.start} end={known.end} />}
        {known?.service && <DetailsItem icon="human-stethoscope" title={known.service} />}
        <Outlines count={ROWS - (known ? 1 : 0) - (known?.service ? 1 : 0)} />
      </ResponsiveContainer>
    </View>
  );
}

function Outlines({ count }: { count: number }) {
  // The opacity is set on the wrapper, so the rows of one group fade in step. The bar beneath a
  // known patient's name lies outside such a wrapper and stays still.
  const opacity = usePulse();
  return (
    <Animated.View style={{ opacity }}>
      {Array.from({ length: count }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <View key={row} style={styles.row}>
          <View style={styles.circle} />
          <View style={styles.texts}>
            <Bar width="60%" height={20} />
            <Bar width="40%" height={16} />
          </View>
        </View>
      ))}
    </Animated.View>
  );
}

/** Stands for a line of text. */
export const Bar = ({ width, height }: { width: DimensionValue; height: number }) => (
  <View style={[styles.bar, { width, height }]} />
);

/**
 * Six outlines of 72 take 432 in height, and the page cuts off what does not fit instead of
 * growing.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  row: { height: 72, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  circle: { width: 20, height: 20, borderRadius: 10, backgroundColor: palette.gray200 },
  texts: { flex: 1, gap: 4 },
  bar: { borderRadius: 4, backgroundColor: palette.gray200 },
});
