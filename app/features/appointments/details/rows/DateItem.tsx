import { getEventDateText } from '@/features/calendar/shared/eventTexts';

import { DetailsItem } from './DetailsItem';

export function DateItem({ start, end }: { start?: string | null; end?: string | null }) {
  if (!start) return null;
  const { dateText, hourText } = getEventDateText({ start, end });
  return <DetailsItem icon="action-alarm-clock" title={dateText} lines={[hourText]} />;
}
