/*
 * Lists a patient's data as an accordion whose open title sticks to the top while its rows scroll.
 * The tab holds the id of the open section; each title reports presses back to it, and only the
 * open section mounts its rows. Editing leaves for a screen of its own and does not touch that
 * state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemTitle } from '@/design-system/list/listItemTexts';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Roboto } from '@/design-system/ScaledText';
import { getKeys } from '@/design-system/utilities';
import { openScreenWithPush } from '@/navigation';
import {
  type PatientSection,
  SCREEN_KEY_PATIENT_DATA_EDIT_SECTION,
} from '@/navigation/screens/patients';
import type { Patient } from '@/store/patients/types';

import { TabScrollView } from '../../shared/TabScrollView';
import type { PatientTabProps } from '../tabs';
import { FieldText } from './FieldText';
import { listShownFields, sections } from './fields';

/**
 * Gives both the order on screen and the positions from which the sticky title is computed, so the
 * two cannot drift apart.
 */
const sectionIds = getKeys(sections);

/** All that is known of the patient, in sections of which one is open. */
export function DataTab({ patient, refresh, isRefreshing }: PatientTabProps) {
  // One id and not a set, so opening a section closes the one before. Undefined, as at the start,
  // means that all are closed.
  const [openId, setOpenId] = useState<PatientSection>();

  function press(id: PatientSection) {
    trackEvent('ehrPatientData', 'viewData', { properties: { data_category: id } });
    // A second press on the open title closes it.
    setOpenId(id === openId ? undefined : id);
  }

  // Each section must give exactly two children to the scroll view, for the sticky index counts on
  // it: the third section has position 2, so its title is child 4. That is why a closed section
  // still renders its content container, with just the divider inside. Wrapping a pair in a
  // fragment or adding a child would make the wrong one stick.
  return (
    <TabScrollView
      testID="patient-data"
      onRefresh={refresh}
      loading={isRefreshing}
      // Each section is a title and its content.
      stickyHeaderIndices={openId && [2 * sectionIds.indexOf(openId)]}
    >
      {sectionIds.flatMap((id) => [
        <ResponsiveContainer key={id} noPadding>
          <SectionTitle
            id={id}
            patientId={patient.id}
            isOpen={id === openId}
            onPress={() => press(id)}
          />
        </ResponsiveContainer>,
        <ResponsiveContainer key={`${id} content`} noPadding>
          {id === openId && <SectionContent id={id} patient={patient} />}
          <QvDivider />
        </ResponsiveContainer>,
      ])}
    </TabScrollView>
  );
}

interface SectionTitleProps {
  id: PatientSection;
  patientId: number;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * The pen stands beside the list item and not inside it, so pressing it edits without opening or
 * closing the section.
 */
function SectionTitle({ id, patientId, isOpen, onPress }: SectionTitleProps) {
  const title = loc.t(sections[id].title);
  function edit() {
    trackEvent('ehrPatientData', 'editData', { properties: { data_category: id } });
    // Passes ids only; the edit screen gets the patient for itself.
    openScreenWithPush(SCREEN_KEY_PATIENT_DATA_EDIT_SECTION, { patientId, sectionId: id });
  }
  return (
    <View style={styles.title}>
      <View style={styles.fill}>
        <ListItem
          testID={`section-${id}`}
          onPress={onPress}
          renderLeft={
            <QvIcon
              name={isOpen ? QvIcons.CaretCaret : QvIcons.CaretCaretRight}
              size="xs"
              color="gray600"
            />
          }
        >
          <ListItemTitle weight="semiBold">{title}</ListItemTitle>
        </ListItem>
      </View>
      <QvIcon
        name={QvIcons.ActionPen}
        onPress={edit}
        accessibilityLabel={`${loc.t('edit')}: ${title}`}
        testID={`edit-section-${id}`}
      />
    </View>
  );
}

/**
 * Which rows appear depends on the patient's own values and the country's culture as well as on
 * the section, so two patients may show different fields under one title.
 */
function SectionContent({ id, patient }: { id: PatientSection; patient: Patient }) {
  // Dividers go between rows, none before the first: three rows have two.
  return (
    <View style={styles.content}>
      {listShownFields(id, patient, getLocalCountry().culture).map((field, position) => (
        <View key={field.id}>
          {position > 0 && <QvDivider />}
          <View style={styles.row} testID={`data-${field.id}`}>
            <Roboto size="sm" style={styles.label}>
              {loc.t(field.label)}
            </Roboto>
            <View style={styles.fill}>
              <FieldText field={field} value={patient[field.id]} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The title needs its white background, because rows scroll beneath it while it sticks and would
 * show through. A label takes 38% of the width but stops at 200: in 300 it gets 114, in 600 it
 * would get 228 and is held at 200.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 8,
    backgroundColor: palette.white,
  },
  content: { paddingLeft: 24, backgroundColor: palette.white },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingRight: 12 },
  label: { width: '38%', maxWidth: 200 },
});
