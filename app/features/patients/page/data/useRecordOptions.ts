import { useQuery } from '@/store';
import { GET_ALL_INSURANCE } from '@/store/insurances/queries';
import { GET_PROVINCES } from '@/store/provinces/queries';

type Source = 'insurances' | 'provinces';

/** The records that a field chooses from; none until the server has told them. */
export function useRecordOptions(source: Source): { value: number; label: string }[] {
  const insurances = useQuery(GET_ALL_INSURANCE, { skip: source !== 'insurances' });
  const provinces = useQuery(GET_PROVINCES, { skip: source !== 'provinces' });
  const records =
    source === 'insurances' ? insurances.data?.insurances : provinces.data?.getProvinces;
  return (records ?? []).map(({ id, name }) => ({ value: id, label: name ?? '' }));
}
