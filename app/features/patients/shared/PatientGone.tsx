import { PlainPage } from '@/components/views/PlainPage';
import { loc } from '@/core/localisation';
import { RefusedError } from '@/core/logger';
import { popScreen } from '@/navigation';

const NOT_FOUND = 404;

/** Whether a request has failed because someone has deleted the patient meanwhile. */
export const isPatientGone = (failure: unknown) =>
  failure instanceof RefusedError && failure.status === NOT_FOUND;

export const PatientGone = () => (
  <PlainPage
    message={loc.t('patient_not_found')}
    buttonText={loc.t('go_back')}
    onPress={popScreen}
    testID="patient-gone"
  />
);
