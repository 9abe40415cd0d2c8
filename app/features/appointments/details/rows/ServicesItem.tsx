import { loc } from '@/core/localisation';
import type { AppointmentService } from '@/store/appointments/types';

import { DetailsItem } from './DetailsItem';

/** One row a service; the schedule's usual one carries the sign. */
export const ServicesItem = ({ eventServices }: { eventServices: AppointmentService[] | null }) =>
  (eventServices ?? []).map(({ serviceName, duration, isDefault }, index, services) => (
    <DetailsItem
      // biome-ignore lint/suspicious/noArrayIndexKey: the same service may be there twice
      key={index}
      icon={isDefault ? 'human-stethoscope' : undefined}
      title={serviceName}
      lines={[duration ? `${duration} ${loc.t('minutes_short')}` : '']}
      hasDivider={index === services.length - 1}
      testID="appointment-service"
    />
  ));
