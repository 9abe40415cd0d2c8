import { useOnReturn } from '@/components/fetched/useOnReturn';
import { useOutcome } from '@/components/fetched/useOutcome';
import { loc } from '@/core/localisation';
import { RefusedError } from '@/core/logger';
import { useQuery } from '@/store';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';

const FORBIDDEN = 403;
const NOT_FOUND = 404;

/** Why there is nothing to see, also where the device still remembers the patient. */
function explainRefusal(failure: unknown): string | undefined {
  if (!(failure instanceof RefusedError)) return undefined;
  if (failure.status === NOT_FOUND) return loc.t('user_not_found');
  return failure.status === FORBIDDEN ? failure.message : undefined;
}

/** The patient, asked for anew each time the screen is returned to. */
export function usePatient(id = 0) {
  const query = useQuery(GET_PATIENT_SINGLE, {
    variables: { id },
    skip: !id,
    notifyOnNetworkStatusChange: true,
  });
  const fetched = useOutcome(query, { question: id, select: ({ patient }) => patient });

  const { refetch } = query;
  useOnReturn(() => id && refetch().catch(() => undefined));

  return { fetched, refusal: id ? explainRefusal(query.error) : loc.t('user_not_found') };
}
