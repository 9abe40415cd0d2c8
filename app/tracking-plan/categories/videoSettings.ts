/*
 * Declares the events of the settings page as bare strings, so none lists properties or tools.
 * Switching phone, chat or online consultations on and off gives two separate event names, while
 * the three tool choices have a select event only.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Keys and sent names differ: selectVideoLinkMoreClick stands for qv_tool_more_info, so search
 * reports by the string, not the key.
 */
export default {
  name: 'VIDEO_SETTINGS',
  description: 'The video-consultation settings.',
  actions: {
    editButtonClick: 'settings_edit',
    editCancelSettings: 'settings_cancel',
    editSaveSettings: 'settings_save',
    selectVideoQvTool: 'qv_tool_select',
    selectVideoPluginTool: 'plugin_select',
    selectVideoOtherTool: 'other_tool_select',
    selectVideoLinkMoreClick: 'qv_tool_more_info',
    selectPhoneConsultations: 'phone_consultations_select',
    deselectPhoneConsultations: 'phone_consultations_deselect',
    selectChatConsultations: 'chat_consultations_select',
    deselectChatConsultations: 'chat_consultations_deselect',
    selectOnlineConsultations: 'online_consultations_select',
    deselectOnlineConsultations: 'online_consultations_deselect',
  },
} satisfies TrackingCategoryDefinition;
