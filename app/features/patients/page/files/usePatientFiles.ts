/*
 * Asks for a patient's files as one fetched list, and words the title that carries their number.
 */
import { useFetched } from '@/components/fetched/useFetched';
import { loc } from '@/core/localisation';
import { GET_PATIENT_FILES } from '@/store/patients/queries';

const MOST_COUNTED = 99;

export const usePatientFiles = (patientId: number, skip = false) =>
  useFetched(GET_PATIENT_FILES, {
    variables: { id: patientId },
    skip,
    select: ({ getPatientFiles }) => getPatientFiles,
  });

/** "Files (3)". */
export function getFilesTitle(count: number) {
  const title = loc.t('attach_files_main_title');
  if (count === 0) return title;
  // 99 files read "(99)"; 100 or more all read "(+100)".
  return `${title} (${count > MOST_COUNTED ? `+${MOST_COUNTED + 1}` : count})`;
}
