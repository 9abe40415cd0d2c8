import { CustomTooltip } from '@/components/tooltip/CustomTooltip';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

import { useFirstPatientTooltip } from './useFirstPatientTooltip';

interface PatientListHeaderProps {
  isPicker: boolean;
  onAddPatient: () => void;
}

export const PatientListHeader = ({ isPicker, onAddPatient }: PatientListHeaderProps) => (
  <QvHeader
    size="md"
    align="left"
    safeArea
    onGoBack={isPicker ? popScreen : undefined}
    renderContent={
      <QvText type={textTypes.heading.h2SemiBold} numberOfLines={1} accessibilityRole="header">
        {loc.t('mis_pacientes')}
      </QvText>
    }
    renderRight={
      isPicker ? <AddPatient onPress={onAddPatient} /> : <GuidedAddPatient onPress={onAddPatient} />
    }
  />
);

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

const GuidedAddPatient = ({ onPress }: { onPress: () => void }) => (
  <CustomTooltip
    title={loc.t('doctor_app_start_guide_action_add_patient_tooltip_tap_plus')}
    placement="bottom"
    {...useFirstPatientTooltip()}
  >
    <AddPatient onPress={onPress} />
  </CustomTooltip>
);
