import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { FailedPart, type getFailed } from '@/components/fetched/FailedPart';
import { FormDateInput } from '@/components/inputs/dates/formDates';
import { getDocumentTypes, getShowDataPrivacy, getShowInsurance } from '@/core/countrySettings';
import { loc } from '@/core/localisation';
import {
  FormCheckboxField,
  FormRadioGroupField,
  FormSelectField,
} from '@/design-system/forms/choiceFields';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { useValues } from '@/design-system/forms/useValues';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import type { Place } from '@/store/facility/queries';
import type { Insurance } from '@/store/insurances/queries';

import { getPlace, type PatientValues } from './patientValues';

interface PatientFieldsProps {
  isComplete: boolean;
  asksForConsent: boolean;
  places: readonly Place[];
  failedPlaces: ReturnType<typeof getFailed>;
  insurances: readonly Insurance[];
  failedInsurances: ReturnType<typeof getFailed>;
  countryCode?: string | null;
}

interface Option {
  /** Empty for the one that stands for no choice. */
  value: string;
  label: string;
}

const readers = {
  valueExtractor: ({ value }: Option) => value,
  labelExtractor: ({ label }: Option) => label,
  keyExtractor: ({ value }: Option) => value,
  /** No choice leaves the field's own label alone. */
  selectionExtractor: ({ value, label }: Option) => (value ? label : ''),
};

const listGenders = (): Option[] => [
  { value: '', label: loc.t('gender') },
  { value: '0', label: loc.t('female') },
  { value: '1', label: loc.t('male') },
];

export function PatientFields({
  isComplete,
  asksForConsent,
  places,
  failedPlaces,
  insurances,
  failedInsurances,
  countryCode,
}: PatientFieldsProps) {
  const { values } = useValues<PatientValues>();
  const hasInsurance = getShowInsurance(countryCode);

  return (
    <>
      <FormInputField
        name="firstName"
        label={loc.t('nombre_del_paciente')}
        autoCapitalize="sentences"
        testID="patient-first-name"
      />
      <FormInputField
        name="lastName"
        label={loc.t('apellidos_del_paciente')}
        autoCapitalize="sentences"
        testID="patient-last-name"
      />
      <FormInputField
        name="phone"
        label={loc.t('telefono')}
        keyboardType="phone-pad"
        testID="patient-phone"
      />
      <FormInputField
        name="email"
        label={loc.t('correo_electronico')}
        keyboardType="email-address"
        autoCapitalize="none"
        testID="email-address-field"
      />
      {failedPlaces && (
        <FailedPart name={loc.t('doctor_app_add_new_patient_select_facility')} {...failedPlaces} />
      )}
      {places.length > 1 && (
        <FormSelectField
          name="placeId"
          value={String(getPlace(places, values.placeId)?.userOwnerId)}
          label={loc.t('doctor_app_add_new_patient_select_facility')}
          modalSubtitle={loc.t('incompatibilities_facilities_connect_patient_with')}
          options={places.map(({ userOwnerId, name }) => ({
            value: String(userOwnerId),
            label: name || loc.t('doctor_app_add_new_patient_select_facility'),
          }))}
          {...readers}
        />
      )}
      {hasInsurance && failedInsurances && (
        <FailedPart name={loc.t('aseguradora')} {...failedInsurances} />
      )}
      {hasInsurance && !failedInsurances && (
        <FormSelectField
          name="insuranceId"
          label={loc.t('seleccione_una_aseguradora')}
          modalTitle={loc.t('aseguradora')}
          modalSubtitle={loc.t('seleccione_una_aseguradora')}
          options={insurances.map(({ id, name }) => ({ value: String(id), label: name ?? '' }))}
          {...readers}
        />
      )}
      {isComplete && <FurtherFields hasInsurance={hasInsurance} countryCode={countryCode} />}
      {asksForConsent && <ConsentField />}
    </>
  );
}

interface FurtherFieldsProps {
  hasInsurance: boolean;
  countryCode?: string | null;
}

/** What the full form has on top. */
function FurtherFields({ hasInsurance, countryCode }: FurtherFieldsProps) {
  const documentTypes = getDocumentTypes(countryCode).map(({ key, docTypeLabel }) => ({
    value: String(key ?? ''),
    label: docTypeLabel,
  }));
  return (
    <>
      {hasInsurance && (
        <FormInputField
          name="insuranceCardNumber"
          label={loc.t('ehr_secretary_card_number')}
          autoCapitalize="sentences"
        />
      )}
      {documentTypes.length > 0 && (
        <FormSelectField
          name="documentType"
          label={loc.t('type_of_id_number')}
          options={documentTypes}
          {...readers}
        />
      )}
      <FormInputField name="document" label={loc.t('id_number')} autoCapitalize="sentences" />
      <FormSelectField name="gender" label={loc.t('gender')} options={listGenders()} {...readers} />
      <FormDateInput name="dateOfBirth" label={loc.t('fecha_de_nacimiento')} />
      <FormInputField name="street" label={loc.t('direccion')} autoCapitalize="sentences" />
      <View style={styles.row}>
        <View style={styles.postalCode}>
          <FormInputField
            name="postalCode"
            label={loc.t('codigo_postal')}
            autoCapitalize="sentences"
          />
        </View>
        <View style={styles.city}>
          <FormInputField name="city" label={loc.t('ciudad')} autoCapitalize="sentences" />
        </View>
      </View>
      <FormInputField
        name="observations"
        label={loc.t('observaciones')}
        multiline
        autoCapitalize="sentences"
      />
      {getShowDataPrivacy(countryCode) && (
        <FormCheckboxField
          name="isDataPrivacyAccepted"
          label={loc.t('clinicas_lopd')}
          hasLeadingIcon
        />
      )}
    </>
  );
}

/** Whether the practice may send the patient advertising. */
function ConsentField() {
  const { errors } = useFormState<PatientValues>();
  const isMissing = errors.subscribedCampaigns !== undefined;
  return (
    <>
      <QvText type={textTypes.body.medium} color={isMissing ? 'red' : 'gray900'}>
        {loc.t('patient_list_filter_marketing_consent_placeholder')}
      </QvText>
      <FormRadioGroupField
        name="subscribedCampaigns"
        hasLeadingRadio
        items={[
          {
            value: true,
            label: loc.t('appointment_modal_new_patient_cta_marketing_consent_radio_button_yes'),
          },
          {
            value: false,
            label: loc.t('appointment_modal_new_patient_cta_marketing_consent_radio_button_no'),
          },
        ]}
        error={
          isMissing
            ? loc.t('create_new_patient_mobile_marketing_consent_warning_select_one')
            : undefined
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  postalCode: { flex: 2 },
  city: { flex: 3 },
});
