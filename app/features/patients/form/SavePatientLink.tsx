import { View } from 'react-native';

import { trackEvent } from '@/analytics';
import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { useIsSaving, useSubmit } from '@/design-system/forms/Form';
import { useValues } from '@/design-system/forms/useValues';
import { QvLink } from '@/design-system/QvLink';
import { Touchable } from '@/design-system/Touchable';

import { getHasFormErrors, isConsentMissing, type PatientValues } from './patientValues';

interface SavePatientLinkProps {
  isEditing: boolean;
  needs: Parameters<typeof getHasFormErrors>[1];
  /** Pressed while something that is needed is missing. */
  onMissing: () => void;
}

export function SavePatientLink({ isEditing, needs, onMissing }: SavePatientLinkProps) {
  const { values } = useValues<PatientValues>();
  const submit = useSubmit();
  const isSaving = useIsSaving();
  const hasErrors = getHasFormErrors(values, needs);

  function tellMissing() {
    onMissing();
    trackEvent('patientHome', 'patientCreationError', {
      properties: {
        name_filled: values.firstName !== '',
        surname_filled: values.lastName !== '',
        mkt_permission_filled: !isConsentMissing(values),
        email_filled: values.email !== '',
        phone_filled: values.phone !== '',
      },
    });
  }

  if (isSaving) {
    return <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />;
  }
  const text = loc.t(isEditing ? 'guardar' : 'create_mobile');
  return (
    <Touchable
      onPress={hasErrors ? tellMissing : submit}
      aria-disabled={hasErrors}
      accessibilityLabel={text}
      testID="save-patient"
    >
      <View pointerEvents="none" aria-hidden>
        <QvLink emphasis="medium" disabled={hasErrors}>
          {text}
        </QvLink>
      </View>
    </Touchable>
  );
}
