import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush } from '@/navigation';
import { CONVERSATION_TEMPLATES } from '@/navigation/screens/messages';

import type { ChatPatient } from '../session/useConversation';

export function TemplatesButton({ patient }: { patient?: ChatPatient }) {
  function open() {
    if (!patient) return;
    openScreenWithPush(CONVERSATION_TEMPLATES, { patient });
    trackEvent('patientsChat', 'openTemplates');
  }
  return (
    <QvIcon
      name={QvIcons.SymbolsThunder}
      size="xl"
      color="blue"
      onPress={open}
      accessibilityLabel={loc.t('chat_for_doctors_modal_templates_title')}
      testID="open-templates"
    />
  );
}
