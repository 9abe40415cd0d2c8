/*
 * Gathers what a footer needs for beginning a visit: the AI assistant's state, and for video and
 * phone a flag to show the button together with its handler. The flags share the test for an
 * online visit today and differ by channel, so at most one of them holds.
 */
import { trackEvent } from '@/analytics';
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { isToday } from '@/core/dates';
import { linkingUrl, linkTo } from '@/core/links';
import { FB_REMOTE_CONFIG_REGISTRY, useRemoteConfig } from '@/core/remoteConfig';
import { useAIAssistantLogic } from '@/features/records/shared/useAIAssistantLogic';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_VIDEO_SESSION_WEB_VIEW } from '@/navigation/screens/appointments';
import type { Appointment } from '@/store/appointments/types';

export interface AppointmentFooterProps {
  appointment: Appointment;
  canUserJoinVideoCall: boolean;
  isRefetching: boolean;
}

/** On its day, a doctor's online visit begins from here. */
export function useAppointmentFooter({
  appointment,
  canUserJoinVideoCall,
  isRefetching,
}: AppointmentFooterProps) {
  const { id, schedule, start, channel, patient } = appointment;
  const hasVideoPage = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.isVideoSessionWebViewEnabled);
  // The chain yields its first falsy value, which may be undefined, null or an empty string
  // instead of false. The flags below can pass that on, so test them for truth and do not draw
  // them.
  const isOnlineToday = schedule?.isVirtual && start && isToday(start) && canUserJoinVideoCall;

  const aiAssistant = useAIAssistantLogic({ appointment });

  return {
    aiAssistant: { ...aiAssistant, isLoading: aiAssistant.isLoading || isRefetching },
    showVideoConsultationButton:
      isOnlineToday && channel === CHANNEL_MAPPING_KEYS.video && hasVideoPage,
    onOpenVideoSessionClick() {
      openScreenWithPush(SCREEN_VIDEO_SESSION_WEB_VIEW, { eventId: id });
      trackEvent('appointment', 'clickJoinVideoConsulationButton', {
        properties: { visit_booking_id: id },
      });
    },
    showPhoneConsultationButton:
      isOnlineToday && channel === CHANNEL_MAPPING_KEYS.phone && Boolean(patient?.phone),
    // Returned whatever the flag says, so it checks the number itself and does nothing without
    // one.
    onOpenPhoneSessionClick: () => patient?.phone && linkingUrl(linkTo.tel(patient.phone)),
  };
}
