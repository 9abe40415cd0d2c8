/*
 * Picks at most one action for a visit, trying video, then phone, then the AI notes, and returns
 * the first that fits with its icon, text and handler. The hooks are called before the first
 * return, so their order stays the same whichever case is chosen. When nothing fits the result is
 * undefined, and the caller has to offer something else.
 */
import { trackEvent } from '@/analytics';
import { CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { isToday } from '@/core/dates';
import { linkingUrl, linkTo } from '@/core/links';
import { loc } from '@/core/localisation';
import { FB_REMOTE_CONFIG_REGISTRY, useRemoteConfig } from '@/core/remoteConfig';
import { QvIcons } from '@/design-system/QvIcons';
import { STATUS_TYPES, useAIAssistantLogic } from '@/features/records/shared/useAIAssistantLogic';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_VIDEO_SESSION_WEB_VIEW } from '@/navigation/screens/appointments';
import type { Appointment } from '@/store/appointments/types';

export interface FooterActionInput {
  appointment: Appointment;
  canUserJoinVideoCall: boolean;
  isRefetching: boolean;
}

interface FooterAction {
  icon: string;
  text: string;
  /**
   * Set for the AI notes alone; the video and phone actions leave it out.
   */
  isLoading?: boolean;
  onPress: () => void;
  testID?: string;
}

/** What the doctor is most likely to begin: an online visit on its day, else the AI notes. */
export function useFooterAction({
  appointment,
  canUserJoinVideoCall,
  isRefetching,
}: FooterActionInput): FooterAction | undefined {
  const { id, schedule, start, channel, patient } = appointment;
  const hasVideoPage = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.isVideoSessionWebViewEnabled);
  const notes = useAIAssistantLogic({ appointment });

  // Shared by the video and phone cases: a virtual schedule, a start that falls on today and the
  // right to join must come together.
  const isOnlineToday = schedule?.isVirtual && start && isToday(start) && canUserJoinVideoCall;
  // With the video page switched off, a video visit passes the phone case too, as its channel
  // differs, and may still end at the notes.
  if (isOnlineToday && channel === CHANNEL_MAPPING_KEYS.video && hasVideoPage) {
    return {
      icon: QvIcons.MediaVideoConsultation,
      text: loc.t('appointment_details_online_consultation_video_consultation_cta'),
      onPress() {
        openScreenWithPush(SCREEN_VIDEO_SESSION_WEB_VIEW, { eventId: id });
        trackEvent('appointment', 'clickJoinVideoConsulationButton', {
          properties: { visit_booking_id: id },
        });
      },
      testID: 'start-video-consultation',
    };
  }
  // Kept in a constant so that the check below still holds for the type inside onPress, which runs
  // later. A phone visit without a number falls through to the notes.
  const phone = patient?.phone;
  if (isOnlineToday && channel === CHANNEL_MAPPING_KEYS.phone && phone) {
    return {
      icon: QvIcons.ActionPhone,
      text: loc.t('appointment_details_online_consultation_phone_cta'),
      onPress: () => linkingUrl(linkTo.tel(phone)),
    };
  }
  // Notes that failed can be begun again like new ones. In any other status there is no action
  // from here.
  const canBegin =
    notes.status === STATUS_TYPES.NOT_STARTED || notes.status === STATUS_TYPES.FAILED;
  // A refetch also shows as loading, so the button does not look ready while the visit is being
  // asked for again.
  if (notes.isVisible && canBegin) {
    return {
      icon: QvIcons.SymbolsSmart,
      text: loc.t('ai_assistant_in_doctors_app_appointment_details_section_cta'),
      isLoading: notes.isLoading || isRefetching,
      onPress() {
        trackEvent('dappAIAssistant', 'startAIAssistant');
        notes.handleOnPress();
      },
      testID: 'start-ai-assistant',
    };
  }
}
