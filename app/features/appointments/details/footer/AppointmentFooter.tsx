import { trackEvent } from '@/analytics';
import { Footer } from '@/components/footer/Footer';
import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { STATUS_TYPES } from '@/features/records/shared/useAIAssistantLogic';

import { SelectMessageTemplate } from '@/features/templates/shared/SelectMessageTemplate';
import { useShowSendMessage } from '@/features/templates/shared/useShowSendMessage';
import { type AppointmentFooterProps, useAppointmentFooter } from './useAppointmentFooter';

/** The one action that fits the visit best, if there is any. */
export function AppointmentFooter(props: AppointmentFooterProps) {
  const footer = useAppointmentFooter(props);
  const canBeWrittenTo = useShowSendMessage(props.appointment.patient);

  if (footer.showVideoConsultationButton) {
    return (
      <Footer>
        <QvButton
          variant="primary"
          iconLeft={QvIcons.MediaVideoConsultation}
          onPress={footer.onOpenVideoSessionClick}
          testID="start-video-consultation"
        >
          {loc.t('appointment_details_online_consultation_video_consultation_cta')}
        </QvButton>
      </Footer>
    );
  }
  if (footer.showPhoneConsultationButton) {
    return (
      <Footer>
        <QvButton
          variant="primary"
          iconLeft={QvIcons.ActionPhone}
          onPress={footer.onOpenPhoneSessionClick}
          testID="start-phone-consultation"
        >
          {loc.t('appointment_details_online_consultation_phone_cta')}
        </QvButton>
      </Footer>
    );
  }
  const { isVisible, status, isLoading, handleOnPress } = footer.aiAssistant;
  if (isVisible && (status === STATUS_TYPES.NOT_STARTED || status === STATUS_TYPES.FAILED)) {
    return (
      <Footer>
        <QvButton
          variant="primary"
          iconLeft={QvIcons.SymbolsSmart}
          isLoading={isLoading}
          onPress={() => {
            trackEvent('dappAIAssistant', 'startAIAssistant');
            handleOnPress();
          }}
          testID="start-ai-assistant"
        >
          {loc.t('ai_assistant_in_doctors_app_appointment_details_section_cta')}
        </QvButton>
      </Footer>
    );
  }
  if (canBeWrittenTo) {
    return (
      <Footer>
        <SelectMessageTemplate appointment={props.appointment} testID="select-message-template" />
      </Footer>
    );
  }
  return null;
}
