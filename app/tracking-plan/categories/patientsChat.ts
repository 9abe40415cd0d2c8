/*
 * Declares eight bare-string events of the chat with patients: sending, attaching, templates and
 * quick replies, and moving between the inbox and resolved folders. None carries properties.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PATIENTS_CHAT',
  actions: {
    openMoreTemplates: 'open_more_templates',
    openEditQuickRepliesModal: 'open_edit_quick_replies_modal',
    sendMessage: 'send_message',
    openInboxFolderFromResolvedFolder: 'open_inbox_folder_from_resolved_folder',
    openResolvedFolderFromInboxFolder: 'open_resolved_folder_from_inbox_folder',
    resolvingConversation: 'resolving_conversation',
    attachFile: 'attach_file',
    openTemplates: 'open_templates',
  },
} satisfies TrackingCategoryDefinition;
