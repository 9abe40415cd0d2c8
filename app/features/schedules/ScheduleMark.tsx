import { Circle } from '@/components/views/Circle';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { DEFAULT_COLOR_SCHEMA } from '@/store/colorSchemas';

interface ScheduleMarkProps {
  color?: string | null;
  isLarge?: boolean;
}

/** A place in the colour in which the calendar draws its visits. */
export const ScheduleMark = ({ color, isLarge = false }: ScheduleMarkProps) => (
  <Circle size={isLarge ? 48 : 40} color={color ?? DEFAULT_COLOR_SCHEMA.baseColor}>
    <QvIcon name={QvIcons.LocationsFacility} size={isLarge ? 'lg' : 'md'} color="white" />
  </Circle>
);
