import type { ScheduleDetails } from './types';

type Place = Partial<
  Pick<
    ScheduleDetails,
    'address' | 'postalCode' | 'cityName' | 'provinceName' | 'phone' | 'isVirtual'
  >
>;

/** Street, post code, city and province, then the phone; an online schedule has none of them. */
export function getScheduleAddressText(schedule?: Place | null, isAddressOnly = false): string {
  if (!schedule || schedule.isVirtual) return '';
  const { address, postalCode, cityName, provinceName, phone } = schedule;
  if (isAddressOnly) return address ?? '';
  const place = [address, postalCode, cityName, provinceName].filter(Boolean).join(', ');
  return [place, phone].filter(Boolean).join(' · ');
}
