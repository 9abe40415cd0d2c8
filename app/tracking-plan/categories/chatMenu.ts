/*
 * Declares the tracking actions of the chat side menu, some as bare event names and some as
 * objects that also carry a tools setting.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the three requests actions and the doctor filter; the plain-string actions are
 * unaffected by it.
 */
const tools = { mp: true };

export default {
  name: 'CHAT_MENU',
  description: 'The side menu of the chat section.',
  actions: {
    openCategory: 'open_category',
    filterMessages: 'filter_messages',
    openConversation: 'open_conversation',
    clickDownloadTheApp: 'click_download_the_app',
    joinWaitlistSupportAndOfficeCategory: 'join_waitlist_support_and_office_category',
    openRequests: { name: 'open_requests', tools },
    clickActivateRequests: { name: 'requests_click_activate', tools },
    requestsActivated: { name: 'requests_activated', tools },
    filterDoctor: { name: 'filter_doctor', tools },
  },
} satisfies TrackingCategoryDefinition;
