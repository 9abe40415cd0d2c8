import { useInsteadOfToast } from '@/components/fetched/useToldFailure';
import { FormWarning } from '@/components/saving/tellFailedSave';
import { PlainPage } from '@/components/views/PlainPage';
import { loc } from '@/core/localisation';
import { isNotFound, RefusedError } from '@/core/logger';
import { getUnreadId } from '@/core/toastChannel';
import { popScreen } from '@/navigation';

const FORBIDDEN = 403;

/** A colleague may have deleted the patient meanwhile, or the patient is somebody else's. */
export function explainMissing(failure: unknown): string | undefined {
  if (isNotFound(failure)) return loc.t('patient_not_found');
  const isForbidden = failure instanceof RefusedError && failure.status === FORBIDDEN;
  return isForbidden ? failure.message : undefined;
}

/** For a save: the server only says that something wasn't found. */
export function throwExplained(failure: unknown): never {
  const message = explainMissing(failure);
  throw message ? new FormWarning(message) : failure;
}

export function PatientMissing({ message }: { message: string }) {
  useInsteadOfToast(getUnreadId(loc.t('an_error_has_occurred_not_found')));
  return (
    <PlainPage
      message={message}
      buttonText={loc.t('go_back')}
      onPress={popScreen}
      testID="patient-missing"
    />
  );
}
