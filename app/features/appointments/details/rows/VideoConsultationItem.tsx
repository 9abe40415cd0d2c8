/*
 * Tells through which channel an online visit is held, with hints below that depend on its day.
 * Hints that don't apply are empty strings, which DetailsItem leaves out.
 */
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { isBefore, isToday } from '@/core/dates';
import { loc } from '@/core/localisation';
import type { Appointment } from '@/store/appointments/types';

import { getChannelIcon, getChannelTitle } from '../../channels';
import { DetailsItem } from './DetailsItem';

/** How doctor and patient come together in one of our own video calls. */
function getVideoConsultationText({ start, channelId }: { start: string; channelId: number }) {
  if (channelId !== CHANNEL_MAPPING_KEYS.video) return '';
  // Today is checked before the past: a visit at 9:00 looked at in the afternoon is already before
  // now, yet it still gets today's text.
  if (isToday(start)) return loc.t('app_appointment_details_online_consultation_tooltip');
  return isBefore(start, Date.now())
    ? ''
    : loc.t('app_appointment_details_online_consultation_tooltip_before_visit_date');
}

/** The channel of an online visit. */
export function VideoConsultationItem({ appointment }: { appointment: Appointment }) {
  const { schedule, channel, start } = appointment;
  // Both hints compare the start with today, so a visit without one has no row.
  if (!schedule?.isVirtual || !channel || !start) return null;
  return (
    <DetailsItem
      icon={getChannelIcon(channel)}
      title={getChannelTitle(channel)}
      lines={[
        getVideoConsultationText({ start, channelId: channel }),
        isToday(start) ? '' : loc.t('online_consultation_videoconsultation_appointment_same_day'),
      ]}
    />
  );
}
