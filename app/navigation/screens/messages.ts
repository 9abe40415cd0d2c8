/*
 * Names the screens for conversations, message templates and message settings, and types what each
 * is opened with. A `QuickReminder` is the shape they share: the two sending screens take it as
 * their whole parameters, while a conversation takes it as one optional field. Where only optional
 * fields are listed, `Opening` lets the caller pass nothing at all.
 */
import type { Nested, NoParams } from '../params';

export const SCREEN_KEY_CONVERSATION_LIST = 'conversationList';
export const CONVERSATION_SCREEN_KEY = 'conversationScreen';
export const CONVERSATION_TEMPLATES = 'conversationTemplates';
export const CONVERSATION_SEND_BOOK_ONLINE = 'conversationSendBookOnline';
export const CONVERSATION_SEND_APPOINTMENT_CONFIRMATION = 'conversationSendAppointmentConfirmation';
export const MESSAGES_EDIT_CUSTOM_TEMPLATE = 'messagesEditCustomTemplate';
export const MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW = 'messagesEditTemplateWithPreview';
export const MESSAGE_TEMPLATE_SCREEN_KEY = 'messageTemplateScreen';
export const SCREEN_KEY_REPLY_TIME = 'replyTimeScreen';
export const MESSAGE_SETTINGS_STACK = 'messageSettingsStack';
export const MESSAGE_SETTINGS_SCREEN_KEY = 'messagesSettings';
export const MESSAGES_TEMPLATES_KEY = 'messagesTemplateScreen';
export const MESSAGE_AUTOMATIC_KEY = 'messagesAutomatic';
export const MESSAGE_PROFILE_KEY = 'messagesProfile';

/** A reminder that the conversation prepares on arrival. */
export interface QuickReminder {
  /**
   * May be a number or a text, so a strict comparison of 5 with '5' fails unless one is converted.
   */
  id: number | string;
  patientId: number;
  futureEventId?: number | null;
  previewType: string;
}

export interface MessageScreens {
  [SCREEN_KEY_CONVERSATION_LIST]: NoParams;
  /**
   * No field is required, so the screen has to cope with a missing `patientId`.
   */
  [CONVERSATION_SCREEN_KEY]: {
    patientId?: number;
    /** The channel, where the list of conversations knows it. */
    providerId?: string;
    patientName?: string;
    conversationListCategory?: 'Main' | 'Archived';
    quickReminderParams?: QuickReminder;
    /** An own template whose text goes into the composer. */
    id?: number | string;
  };
  [CONVERSATION_TEMPLATES]: {
    /**
     * Wrapped in one required object; inside it, the booking id and the flag can be absent or
     * null, and both mean that no value is given.
     */
    patient: { patientId: number; futureBookingId?: number | null; canBookOnline?: boolean | null };
  };
  [CONVERSATION_SEND_BOOK_ONLINE]: QuickReminder;
  [CONVERSATION_SEND_APPOINTMENT_CONFIRMATION]: QuickReminder;
  /** Without an id for a new one. */
  [MESSAGES_EDIT_CUSTOM_TEMPLATE]: { id?: number | string; title?: string; customText?: string };
  [MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW]: {
    /** None while nobody has written a text of their own. */
    id?: number | string;
    customText?: string | null;
    defaultText?: string | null;
    previewType?: string;
    backendType?: number;
    useCustomText?: boolean;
  };
  /**
   * Here the id is a text only, unlike in the two editing screens above, so a numeric id must be
   * converted first.
   */
  [MESSAGE_TEMPLATE_SCREEN_KEY]: { id?: string; title?: string; text?: string };
  [SCREEN_KEY_REPLY_TIME]: NoParams;
  /**
   * The entry of a navigator: `screen` picks what to show inside it and `params` goes on to that
   * screen.
   */
  [MESSAGE_SETTINGS_STACK]: Nested;
  [MESSAGE_SETTINGS_SCREEN_KEY]: NoParams;
  [MESSAGES_TEMPLATES_KEY]: NoParams;
  [MESSAGE_AUTOMATIC_KEY]: NoParams;
  [MESSAGE_PROFILE_KEY]: NoParams;
}
