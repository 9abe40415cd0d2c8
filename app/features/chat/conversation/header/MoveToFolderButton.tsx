/*
 * Draws the icon that moves a conversation to the other list. The list it was opened from picks an
 * entry of the table below, which holds the icon, the texts and the target in two forms, a name
 * and a number. A press only asks; confirming runs one of two mutations, and the screen closes if
 * that succeeds.
 */
import { loc } from '@/core/localisation';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { showAlert } from '@/platform/alert';
import { useMutation } from '@/store';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';

import { MOVE_TO_FOLDER, MOVE_TO_FOLDER_BY_PROVIDER_ID } from '../requests/mutations';
import type { Wanted } from '../session/useConversation';

/** Where a conversation goes from each of the two lists. */
const moves = {
  Main: {
    category: 'Archived',
    conversationType: 1,
    icon: QvIcons.ActionCheck,
    title: 'chat_for_doctors_move_to_resolved_message_title',
    text: 'chat_for_doctors_move_to_resolved_message_text',
    cancel: 'chat_for_doctors_move_to_resolved_message_cta_cancel',
    confirm: 'chat_for_doctors_move_to_resolved_message_cta_confirm',
  },
  Archived: {
    category: 'Main',
    conversationType: 0,
    icon: QvIcons.ContentLeads,
    title: 'chat_for_doctors_move_to_inbox_message_title',
    text: 'chat_for_doctors_move_to_inbox_message_text',
    cancel: 'chat_for_doctors_move_to_inbox_message_cta_cancel',
    confirm: 'chat_for_doctors_move_to_inbox_message_cta_confirm',
  },
} as const;

/**
 * The ids of the patient and the provider come with Wanted.
 */
interface MoveToFolderButtonProps extends Wanted {
  /** The list that the conversation was opened from. */
  from: keyof typeof moves;
  patientName: string;
}

/** Moves the conversation to the other list, and leads back. */
export function MoveToFolderButton({
  from,
  patientName,
  patientId,
  providerId,
}: MoveToFolderButtonProps) {
  const { category, conversationType, icon, title, text, cancel, confirm } = moves[from];
  const isByChannel = useUnleashFeatureToggle(UNLEASH_REGISTRY.ChatUseProviderIdInConversationList);
  // Hooks can't be called conditionally, so both mutations are prepared and move picks one. The
  // icon is disabled while either is running, which keeps a second move from starting.
  const byPatient = useMutation(MOVE_TO_FOLDER);
  const byChannel = useMutation(MOVE_TO_FOLDER_BY_PROVIDER_ID);
  const close = useCloseScreen();

  async function move() {
    try {
      // The toggle alone isn't enough: without a provider id the move goes by patient. From Main,
      // the first way sends the category Archived, the second the conversationType 1.
      if (isByChannel && providerId) {
        const input = { conversationProviderId: providerId, category };
        await byChannel.action({ variables: { input } });
      } else {
        const input = { conversationType };
        await byPatient.action({ variables: { patientId, conversationType, input } });
      }
      // Comes after the awaited mutation, so a failure that is thrown leaves the conversation
      // open, to be tried again.
      close();
    } catch (failure) {
      tellNetworkFailure(failure);
    }
  }

  // The name stands above the question, a blank line between them, to show whose conversation is
  // about to move.
  const ask = () =>
    showAlert(loc.t(title), [patientName, loc.t(text)].join('\n\n'), [
      { text: loc.t(cancel), style: 'cancel' },
      { text: loc.t(confirm), onPress: move },
    ]);

  return (
    <QvIcon
      name={icon}
      onPress={ask}
      offset="right"
      isDisabled={byPatient.loading || byChannel.loading}
      accessibilityLabel={loc.t(title)}
      testID="navigation-bar-move-button"
    />
  );
}
