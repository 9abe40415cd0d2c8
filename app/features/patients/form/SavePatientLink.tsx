import { useFormContext } from 'react-hook-form';

import { trackEvent } from '@/analytics';
import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { loc } from '@/core/localisation';
import { useIsSaving, useSubmit } from '@/design-system/forms/Form';
import { setErrors } from '@/design-system/forms/useForm';
import { useValues } from '@/design-system/forms/useValues';

import { listMissing, type Need, type PatientValues } from './patientValues';

interface SavePatientLinkProps {
  isEditing: boolean;
  needs: Need;
}

export function SavePatientLink({ isEditing, needs }: SavePatientLinkProps) {
  const { values } = useValues<PatientValues>();
  const submit = useSubmit();
  const form = useFormContext<PatientValues>();
  const missing = listMissing(values, needs);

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

  return (
    <HeaderSaveLink
      text={loc.t(isEditing ? 'guardar' : 'create_mobile')}
      isSaving={useIsSaving()}
      disabled={missing.length > 0}
      onPress={submit}
      onPressDisabled={tellMissing}
      testID="save-patient"
    />
  );
}
