/*
 * Draws the list's header, with a button to add a patient on its right. The route's name decides
 * between two forms: the tab has no way back and wraps the button in a guide tooltip, while a
 * pushed screen gets a back button and the plain one.
 */
import { useRoute } from '@react-navigation/native';

import { CustomTooltip } from '@/components/tooltip/CustomTooltip';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { SCREEN_KEY_PATIENTS_LIST } from '@/navigation/screens/patients';

import { useFirstPatientTooltip } from './useFirstPatientTooltip';

export function PatientListHeader({ onAddPatient }: { onAddPatient: () => void }) {
  const isTab = useRoute().name === SCREEN_KEY_PATIENTS_LIST;
  return (
    <QvHeader
      size="md"
      align="left"
      safeArea
      onGoBack={isTab ? undefined : popScreen}
      renderContent={
        <QvText type={textTypes.heading.h2SemiBold} numberOfLines={1} accessibilityRole="header">
          {loc.t('mis_pacientes')}
        </QvText>
      }
      renderRight={
        isTab ? <GuidedAddPatient onPress={onAddPatient} /> : <AddPatient onPress={onAddPatient} />
      }
    />
  );
}

/**
 * Used by both forms, so the icon, label and test id stay the same with or without the guide.
 */
const AddPatient = ({ onPress }: { onPress: () => void }) => (
  <QvIcon
    name={QvIcons.ActionPlus}
    size="md"
    color="gray600"
    offset="right"
    onPress={onPress}
    accessibilityLabel={loc.t('nuevo_paciente')}
    testID="create-patient-button"
  />
);

/**
 * A component of its own, so that the tooltip's hook and its timer run on the tab only. The hook
 * supplies both isVisible and onClose.
 */
const GuidedAddPatient = ({ onPress }: { onPress: () => void }) => (
  <CustomTooltip
    title={loc.t('doctor_app_start_guide_action_add_patient_tooltip_tap_plus')}
    placement="bottom"
    {...useFirstPatientTooltip()}
  >
    <AddPatient onPress={onPress} />
  </CustomTooltip>
);
