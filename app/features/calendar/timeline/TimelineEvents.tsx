/*
 * Draws one calendar event according to its type. Event wraps it in AnimatedSlot, Content picks
 * the component for its type, and that one turns the record into the title, colours and marks of
 * an EventCard. Colour schemas are handed down as props from the grid and reach the two types that
 * look up their colour by schema, visits and holidays; blocks and reminders have fixed colours.
 */
import { handleStatus } from '@/core/appointmentStatus';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { type ColorSchema, getColorSchemaById } from '@/store/colorSchemas';

import type {
  AppointmentEvent as Appointment,
  BlockEvent as Block,
  HolidayEvent as Holiday,
  ReminderEvent as Reminder,
  TimelineEvent,
} from '../requests/types';
import { EVENT_TYPE, REMINDER_BASE_COLOR } from '../shared/constants';
import { AnimatedSlot } from '../slots/AnimatedSlot';
import { AppointmentIcons } from '../slots/AppointmentIcons';
import { EventCard } from './EventCard';
import { STRIP } from './eventPlaces';

type ColorSchemas = readonly ColorSchema[] | undefined;

/**
 * STRIP is a fraction, so 0.1 would give a padding of 10%. EventCard puts this style after its
 * own, and paddingRight overrules the right half of paddingHorizontal there, while the left keeps
 * its few px.
 */
const canceledStyle = {
  backgroundColor: palette.white,
  borderWidth: 1,
  // Where it looks out from behind another visit, it shows no torn-off letters.
  paddingRight: `${100 * STRIP}%`,
} as const;

interface AppointmentEventProps {
  appointment: Appointment;
  colorSchemas: ColorSchemas;
}

function AppointmentEvent({ appointment, colorSchemas }: AppointmentEventProps) {
  const { title, status, isVirtual, colorSchemaId } = appointment;
  const { baseColor, eventColor } = getColorSchemaById({ id: colorSchemaId, colorSchemas });
  // A cancelled visit is white, with its edge and struck-through title in baseColor and no marks.
  // Any other is filled with eventColor and has black text.
  const { isCanceled } = handleStatus(status);
  return (
    <EventCard
      title={title ?? ''}
      color={isCanceled ? baseColor : 'black'}
      isStruckThrough={isCanceled}
      style={
        isCanceled ? { ...canceledStyle, borderColor: baseColor } : { backgroundColor: eventColor }
      }
      marks={
        !isCanceled && (
          <AppointmentIcons appointment={appointment} isVirtual={isVirtual} color="black" />
        )
      }
      testID="timeline-appointment"
    />
  );
}

const blockStyle = {
  backgroundColor: palette.gray200,
  borderWidth: 1,
  borderColor: palette.gray300,
};

/**
 * An empty comment gives way to the translated label too, as || passes over empty strings.
 */
function BlockEvent({ block: { comments } }: { block: Block }) {
  return (
    <EventCard title={comments || loc.t('bloqueo')} style={blockStyle} testID="timeline-block" />
  );
}

function HolidayEvent({ holiday, colorSchemas }: { holiday: Holiday; colorSchemas: ColorSchemas }) {
  // A holiday without a schedule asks for its colour with an undefined id.
  const id = holiday.schedule?.colorSchemaId;
  const { eventColor } = getColorSchemaById({ id, colorSchemas });
  return (
    <EventCard
      title={holiday.comments || holiday.name || ''}
      style={{ backgroundColor: eventColor }}
    />
  );
}

function ReminderEvent({ reminder: { title, done } }: { reminder: Reminder }) {
  // Being done swaps the colours: title and icon take the base colour on white, instead of black
  // on the base colour. The border stays in both states, so the size doesn't change.
  const color = done ? REMINDER_BASE_COLOR : palette.black;
  return (
    <EventCard
      title={title ?? ''}
      color={color}
      isStruckThrough={Boolean(done)}
      style={{
        backgroundColor: done ? palette.white : REMINDER_BASE_COLOR,
        borderWidth: 1,
        borderColor: REMINDER_BASE_COLOR,
      }}
      icon={<QvIcon name={QvIcons.ActionAlarmClock} size="xs" color={color} />}
      testID="timeline-reminder"
    />
  );
}

interface EventProps {
  event: TimelineEvent;
  colorSchemas: ColorSchemas;
}

function Content({ event, colorSchemas }: EventProps) {
  // Checking type narrows the union, which gives each component its own kind of record. An unknown
  // type draws nothing.
  switch (event.type) {
    case EVENT_TYPE.APPOINTMENT:
      return <AppointmentEvent appointment={event} colorSchemas={colorSchemas} />;
    case EVENT_TYPE.BLOCK:
      return <BlockEvent block={event} />;
    case EVENT_TYPE.HOLIDAY:
      return <HolidayEvent holiday={event} colorSchemas={colorSchemas} />;
    case EVENT_TYPE.REMINDER:
      return <ReminderEvent reminder={event} />;
    default:
      return null;
  }
}

/** Bounces once when it is the event that was just saved. */
export function Event({ event, colorSchemas }: EventProps) {
  return (
    <AnimatedSlot eventType={event.type} id={event.id} start={event.start}>
      <Content event={event} colorSchemas={colorSchemas} />
    </AnimatedSlot>
  );
}
