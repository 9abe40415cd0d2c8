import { trackEvent } from '@/analytics';
import { useFormSave } from '@/components/saving/useFormSave';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { messageOf, success } from '@/core/logger';
import { setErrors, useForm } from '@/design-system/forms/useForm';
import { SCREEN_KEY_PATIENT_DATA_EDIT_SECTION } from '@/navigation/screens/patients';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { UPDATE_PATIENT_DATA } from '@/store/patients/mutations';
import type { Patient } from '@/store/patients/types';

import { nameMissing } from '../../shared/PatientMissing';
import type { SectionParams } from './EditSection';
import { type DataField, sections } from './fields';
import { type FormValues, getChanges, getFormValues } from './formValues';
import { usePhoneCheck } from './usePhoneCheck';

/** The form of a section's fields, which sends only what was changed. */
export function useSectionForm(patient: Patient, { sectionId, draft }: SectionParams) {
  const { fields } = sections[sectionId];
  const before = getFormValues(fields, patient);
  const phones = fields.filter(({ type }) => type === 'phone').map(({ id }) => id);
  const { check, isWrong } = usePhoneCheck();
  const { action: update } = useMutation(UPDATE_PATIENT_DATA);
  const { isSaving, save } = useFormSave();
  const close = useCloseScreen();

  function findFault({ type, id, isRequired }: DataField, values: FormValues) {
    const value = values[id];
    const isMissing = isRequired && !value;
    if (isMissing || (type === 'email' && value && !String(value).includes('@'))) {
      return loc.t('field_required_generic');
    }
    return type === 'phone' && isWrong(value) ? loc.t('phone_invalid') : undefined;
  }

  const form = useForm<FormValues>({
    defaultValues: { ...before, ...draft },
    validate: (values) =>
      Object.fromEntries(fields.map((field) => [field.id, findFault(field, values)])),
  });

  const checkPhones = () => Promise.all(phones.map((id) => check(form.getValues(id))));

  /** While the numbers can't be checked they count as right; saving checks them again. */
  async function showFaults() {
    await checkPhones().catch(() => undefined);
    await form.trigger();
  }

  useOnMount(() => void showFaults());

  async function send(changes: FormValues) {
    await checkPhones();
    if (!(await form.trigger())) throw new Error(loc.t('phone_invalid'));
    try {
      await update({ variables: { id: patient.id, input: changes } });
    } catch (failure) {
      const message = messageOf(failure);
      if (message === loc.t('invalid_fiscal_number')) setErrors(form, { document: message });
      nameMissing(failure);
    }
    trackEvent('ehrPatientData', 'editDataSaved', { properties: { data_category: sectionId } });
    success({ message: loc.t('ehr_patient_data_saved_success_toast'), asToast: true });
    close();
  }

  function submit(values: FormValues) {
    const changes = getChanges(values, before);
    return save(() => send(changes), {
      screenId: SCREEN_KEY_PATIENT_DATA_EDIT_SECTION,
      params: { patientId: patient.id, sectionId, draft: changes },
    });
  }

  return { form, submit, isSaving, showFaults };
}
