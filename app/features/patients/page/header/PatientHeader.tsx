/*
 * Draws the top of a patient's page in two forms, a full one with picture, summary and quick
 * actions, and a compact one with little more than the name. Both put their content into the same
 * Bar, which adds the way back and the patient's menu. The full form also looks at the window's
 * height and lays itself out as a column or, where that is low, as a row.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { HeaderControl } from '@/design-system/headers/HeaderControl';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Roboto, WorkSans } from '@/design-system/ScaledText';
import { popScreen } from '@/navigation';
import type { Patient } from '@/store/patients/types';

import { BlockedLabel } from './BlockedLabel';
import { PatientPicture } from './PatientPicture';
import { QuickActions } from './QuickActions';
import { getPatientSummary } from './summary';
import { usePatientMenu } from './usePatientMenu';

interface HeaderProps {
  patient: Patient;
}

/** In px: a lower window, as that of an enlarged page, would show little else. */
const ROOM_FOR_COLUMN = 500;

/** Who the patient is, and how to reach them. */
export function PatientHeader({ patient }: HeaderProps) {
  // Empty when neither age nor document is known, and then no line is drawn for it; otherwise it
  // may hold a line break.
  const summary = getPatientSummary(patient);
  // Follows the window, so turning the device can change the layout: 499 gives the row with
  // smaller, left-aligned text, 500 the centred column.
  const isLow = useWindowDimensions().height < ROOM_FOR_COLUMN;
  const align = isLow ? 'left' : 'center';
  return (
    <Bar patient={patient} style={styles.full}>
      <View style={isLow ? styles.row : styles.centred}>
        <PatientPicture patientId={patient.id} />
        <View style={isLow ? styles.fill : styles.centred}>
          <WorkSans
            size={isLow ? 'lg' : '2xl'}
            align={align}
            numberOfLines={2}
            accessibilityRole="header"
          >
            {getPatientFullName(patient)}
          </WorkSans>
          {summary !== '' && (
            <Roboto color="gray600" align={align}>
              {summary}
            </Roboto>
          )}
          <BlockedLabel {...patient} />
        </View>
        <QuickActions patient={patient} />
      </View>
    </Bar>
  );
}

/**
 * Also the height in the compact style below, so whoever reckons with this constant gets the
 * height that is drawn.
 */
export const COMPACT_HEIGHT = 64;

/** What stays of the header while the patient's data is read. */
export const CompactHeader = ({ patient }: HeaderProps) => (
  <Bar patient={patient} style={styles.compact}>
    <WorkSans size="lg" numberOfLines={1}>
      {getPatientFullName(patient)}
    </WorkSans>
    <View style={styles.start}>
      <BlockedLabel {...patient} />
    </View>
  </Bar>
);

interface BarProps extends HeaderProps {
  /**
   * Applied after the bar's own style, so it wins where both set the same thing.
   */
  style: object;
  children: ReactNode;
}

/**
 * Each header mounts its own Bar, and with it a menu handle and a run of the menu hook of its own.
 * The sheet stays mounted while the spinner shows, so only the button that opens it goes away.
 */
function Bar({ patient, style, children }: BarProps) {
  const menu = useRef<ActionSheetHandle>(null);
  // While an action of the menu is busy, the spinner takes the button's place and the menu can't
  // be opened a second time.
  const { options, isBusy } = usePatientMenu(patient);
  function showMenu() {
    trackEvent('ehrPatientProfile', 'moreOptions');
    // The handle is empty until the sheet is mounted; a press before that does nothing.
    menu.current?.show();
  }
  return (
    <View style={[styles.bar, style]}>
      <HeaderControl onGoBack={popScreen} />
      <View style={styles.content}>{children}</View>
      {isBusy ? (
        <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />
      ) : (
        <QvIcon
          name={QvIcons.ActionHellip}
          size="lg"
          offset="right"
          onPress={showMenu}
          accessibilityLabel={loc.t('mobile_show_more_options')}
          testID="patient-menu"
        />
      )}
      <ActionSheet ref={menu} options={options} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: 16, backgroundColor: palette.white },
  full: { alignItems: 'flex-start', paddingTop: 8, paddingBottom: 16 },
  compact: { alignItems: 'center', height: COMPACT_HEIGHT },
  content: { flex: 1, paddingHorizontal: 8 },
  centred: { alignItems: 'center', gap: 4 },
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  start: { alignItems: 'flex-start' },
});
