/*
 * Shows the visit's patient as a card with a name and contact lines, or an invitation to pick one.
 * usePatientField supplies the record, the state of its loading and the two actions; this part
 * decides what to draw from them. Pressing the card picks a patient, pressing the pen edits the
 * present one, and a failed load is shown below the card.
 */
import { StyleSheet, View } from 'react-native';

import { FailedPart } from '@/components/fetched/FailedPart';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { QvInputFieldError } from '@/design-system/fields/QvInputFieldError';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';

import { usePatientField } from './usePatientField';

/**
 * showsMissing concerns the drawing alone; the other two are passed on to the hook.
 */
interface PatientFieldProps {
  showsMissing: boolean;
  scheduleFacilityId?: number;
  returnToForm: () => void;
}

/** Whom the visit is for. An existing visit keeps its patient, whose details can still be changed. */
export function PatientField({ showsMissing, ...props }: PatientFieldProps) {
  const { patient, isLoading, failed, isEditing, pick, edit } = usePatientField(props);
  // True only as long as there is no patient to show, so fetching the same patient again leaves
  // the card in place.
  if (isLoading) return <PatientSkeleton />;
  // A failed load isn't marked as a missing choice: a patient may well be chosen, and the failure
  // gets its own message.
  const isMissing = showsMissing && !patient && !failed;
  // The pen stands beside the pressable row and not inside it, because the row is disabled for an
  // existing visit while the pen must go on working. It needs a patient, so it is absent until
  // there is one.
  return (
    <>
      <View
        style={[styles.card, isEditing && styles.locked, isMissing && styles.missing]}
        testID="selectPatient"
      >
        <Touchable
          onPress={pick}
          disabled={isEditing}
          hasInnerRing
          style={styles.row}
          testID="select_patient_action"
        >
          <View style={[styles.shape, styles.circle]}>
            <QvIcon name={QvIcons.HumanUser} color="gray600" />
          </View>
          <View style={styles.texts} testID="Patient-Selector">
            {patient ? (
              <>
                <QvText numberOfLines={2}>{getPatientFullName(patient)}</QvText>
                {patient.lines.map((line) => (
                  <QvText
                    key={line}
                    type={textTypes.body.smallRegular}
                    color="gray600"
                    numberOfLines={1}
                  >
                    {line}
                  </QvText>
                ))}
              </>
            ) : (
              <QvText color="gray600">{loc.t('seleccionar_paciente')}</QvText>
            )}
          </View>
        </Touchable>
        {patient && (
          <QvIcon
            name={QvIcons.ActionPen}
            color="blue"
            onPress={edit}
            accessibilityLabel={loc.t('edit_generic')}
            testID="edit_patient_button"
          />
        )}
      </View>
      {isMissing && <QvInputFieldError>{loc.t('field_required_generic')}</QvInputFieldError>}
      {failed && <FailedPart name={loc.t('paciente')} {...failed} />}
    </>
  );
}

/**
 * Uses the card's own styles, so it has the same border, padding and minimum height of 102, and
 * the fields below hardly move when the patient arrives.
 */
const PatientSkeleton = () => (
  <View style={styles.card}>
    <View style={[styles.shape, styles.circle]} />
    <View style={[styles.texts, styles.bars]}>
      <View style={[styles.shape, { width: '60%', height: 20 }]} />
      <View style={[styles.shape, { width: '40%', height: 16 }]} />
      <View style={[styles.shape, { width: '50%', height: 16 }]} />
    </View>
  </View>
);

/**
 * Later styles win: locked and missing are listed after card to replace its background and border
 * colour, and circle after shape, whose radius of 4 becomes 20, half of the 40 wide box.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 102,
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.gray300,
    backgroundColor: palette.white,
  },
  missing: { borderColor: palette.red },
  locked: { backgroundColor: palette.gray100 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  texts: { flex: 1, marginHorizontal: 12 },
  bars: { gap: 6 },
  shape: { borderRadius: 4, backgroundColor: palette.gray200 },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
