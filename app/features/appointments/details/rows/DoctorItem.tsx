import { isIndividualDoctor } from '@/core/session/userTypes';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { DetailsItem } from './DetailsItem';

/** Only for who works with several doctors: the others know whose visit it is. */
export function DoctorItem({ doctorName }: { doctorName?: string | null }) {
  const { profile } = useGetDoctor();
  if (!doctorName || isIndividualDoctor(profile.userTypeId)) return null;
  return <DetailsItem icon="human-doctor" title={doctorName} />;
}
