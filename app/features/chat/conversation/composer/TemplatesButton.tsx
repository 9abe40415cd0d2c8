/*
 * Opens the list of message templates for a patient. The button is disabled when it appears and
 * wakes after the length of a double tap; each time it is mounted the wait starts again.
 */
import { useState } from 'react';

import { trackEvent } from '@/analytics';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush } from '@/navigation';
import { CONVERSATION_TEMPLATES } from '@/navigation/screens/messages';

import type { ChatPatient } from '../session/useConversation';
import { DOUBLE_TAP } from './doubleTap';

export function TemplatesButton({ patient }: { patient?: ChatPatient }) {
  // It comes where the send button was: a second tap there isn't meant for this one.
  const [isReady, setIsReady] = useState(false);
  useOnMount(() => {
    const timer = setTimeout(() => setIsReady(true), DOUBLE_TAP);
    // Typing may take the button away before the time is up, and then the timer has to go with it.
    return () => clearTimeout(timer);
  });

  function open() {
    // The patient may not be there yet; until then a press does nothing and isn't counted as an
    // opening.
    if (!patient) return;
    openScreenWithPush(CONVERSATION_TEMPLATES, { patient });
    trackEvent('patientsChat', 'openTemplates');
  }
  return (
    <QvIcon
      name={QvIcons.SymbolsThunder}
      size="xl"
      color="blue"
      isDisabled={!isReady}
      onPress={open}
      accessibilityLabel={loc.t('chat_for_doctors_modal_templates_title')}
      testID="open-templates"
    />
  );
}
