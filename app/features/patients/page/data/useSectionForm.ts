/*
 * Runs the editing of one section of a patient's data, from the first check of the stored values
 * to the saved update. The fields of the section give the start values and the faults, and
 * usePhoneCheck holds the server's answers about phone numbers. A save checks the phones,
 * validates again, fetches the newest record and only then sends the update. After that come the
 * event and the message, and onSaved closes the screen.
 */
import { trackEvent } from '@/analytics';
import { formAbout } from '@/components/saving/formMemory';
import { FormWarning } from '@/components/saving/tellFailedSave';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { messageOf, success } from '@/core/logger';
import { setErrors } from '@/design-system/forms/useForm';
import { SCREEN_KEY_PATIENT_DATA_EDIT_SECTION } from '@/navigation/screens/patients';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { UPDATE_PATIENT_DATA } from '@/store/patients/mutations';
import type { Patient } from '@/store/patients/types';
import { askForPatient } from '../../shared/askForPatient';
import { findEmailFault } from '../../shared/findEmailFault';
import { withOthersOfPatient } from '../../shared/othersOfPatient';
import { throwExplained } from '../../shared/PatientMissing';
import type { SectionParams } from './EditSection';
import { type DataField, sections } from './fields';
import { type FormValues, getFormValues } from './formValues';
import { usePhoneCheck } from './usePhoneCheck';

const section = formAbout<FormValues>('patientSection');

/** The form of a section's fields, which sends only what was changed. */
export function useSectionForm(patient: Patient, { sectionId }: SectionParams) {
  const { id: patientId } = patient;
  const { fields } = sections[sectionId];
  const phones = fields.filter(({ type }) => type === 'phone').map(({ id }) => id);
  const { check, isWrong } = usePhoneCheck();
  const { action: update } = useMutation(UPDATE_PATIENT_DATA);
  const close = useCloseScreen();

  // Works without waiting, so a phone is judged by the answers already stored; a number not yet
  // asked about gives no fault.
  function findFault({ type, id, isRequired }: DataField, values: FormValues) {
    const value = values[id];
    if (isRequired && !value) return loc.t('field_required_generic');
    if (type === 'email') return findEmailFault(value);
    return type === 'phone' && isWrong(value) ? loc.t('phone_invalid') : undefined;
  }

  const { form } = useSavedForm<FormValues>({
    about: section(patientId, sectionId),
    place: { screenId: SCREEN_KEY_PATIENT_DATA_EDIT_SECTION, params: { patientId, sectionId } },
    start: getFormValues(fields, patient),
    validate: (values) =>
      Object.fromEntries(fields.map((field) => [field.id, findFault(field, values)])),
    onSaved: () => close(),
    async send(_, attempt): Promise<void> {
      // Must come before the trigger, which reads the answers that this stores. If a number can't
      // be checked, the rejection ends the save here.
      await checkPhones();
      if (!(await form.trigger())) throw new FormWarning(loc.t('phone_invalid'));
      const newest = await askForPatient(patientId).catch(throwExplained);
      // The fresh record goes through the same conversion as the start values, so both sides hold
      // texts: a gender of 0 is '0' in each.
      const input = withOthersOfPatient(attempt, getFormValues(fields, newest));
      // Noted only now, so a failed check or fetch above doesn't count as something sent.
      attempt.noteSent();
      try {
        await update({ variables: { id: patientId, input } });
      } catch (failure) {
        const message = messageOf(failure);
        // The server's message is compared with the translated text, and a match is also shown at
        // the document field. The failure goes to throwExplained either way.
        if (message === loc.t('invalid_fiscal_number')) setErrors(form, { document: message });
        throwExplained(failure);
      }
      trackEvent('ehrPatientData', 'editDataSaved', { properties: { data_category: sectionId } });
      success({ message: loc.t('ehr_patient_data_saved_success_toast'), asToast: true });
    },
  });

  const checkPhones = () => Promise.all(phones.map((id) => check(form.getValues(id))));

  /** While the numbers can't be checked they count as right; saving checks them again. */
  async function showFaults() {
    await checkPhones().catch(() => undefined);
    await form.trigger();
  }

  // Stored values can already be faulty, so the faults are looked for as soon as the form opens.
  useOnMount(() => void showFaults());

  return { form, showFaults };
}
