import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';

import { trackEvent } from '@/analytics';
import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { useIsSaving, useSubmit } from '@/design-system/forms/Form';
import { setErrors } from '@/design-system/forms/useForm';
import { useValues } from '@/design-system/forms/useValues';
import { QvLink } from '@/design-system/QvLink';
import { Touchable } from '@/design-system/Touchable';

import { listMissing, type Need, type PatientValues } from './patientValues';

interface SavePatientLinkProps {
  isEditing: boolean;
  needs: Need;
}

export function SavePatientLink({ isEditing, needs }: SavePatientLinkProps) {
  const { values } = useValues<PatientValues>();
  const submit = useSubmit();
  const isSaving = useIsSaving();
  const form = useFormContext<PatientValues>();
  const missing = listMissing(values, needs);
  const isDisabled = missing.length > 0;

  /** At the fields. */
  function tellMissing() {
    setErrors(
      form,
      Object.fromEntries(missing.map((name) => [name, loc.t('field_required_generic')])),
    );
    trackEvent('patientHome', 'patientCreationError', {
      properties: {
        name_filled: values.firstName !== '',
        surname_filled: values.lastName !== '',
        mkt_permission_filled: values.subscribedCampaigns !== undefined,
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
      onPress={isDisabled ? tellMissing : submit}
      aria-disabled={isDisabled}
      accessibilityLabel={text}
      testID="save-patient"
    >
      <View pointerEvents="none" aria-hidden>
        <QvLink emphasis="medium" disabled={isDisabled}>
          {text}
        </QvLink>
      </View>
    </Touchable>
  );
}
