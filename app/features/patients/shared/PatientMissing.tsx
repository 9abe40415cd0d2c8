import { useInsteadOfToast } from '@/components/fetched/useToldFailure';
import { FormWarning } from '@/components/saving/tellFailedSave';
import { PlainPage } from '@/components/views/PlainPage';
import { loc } from '@/core/localisation';
import { RefusedError } from '@/core/logger';
import { getUnreadId } from '@/core/toastChannel';
import { popScreen } from '@/navigation';

const FORBIDDEN = 403;
const NOT_FOUND = 404;

/** A colleague may have deleted the patient meanwhile, or the patient is somebody else's. */
export function explainMissing(failure: unknown): string | undefined {
  if (!(failure instanceof RefusedError)) return undefined;
  if (failure.status === NOT_FOUND) return loc.t('patient_not_found');
  return failure.status === FORBIDDEN ? failure.message : undefined;
}

/** For a save: the server only says that something wasn't found. */
export function nameMissing(failure: unknown): never {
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
