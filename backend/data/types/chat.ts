export interface Chat {
  isFrozen: boolean;
  /** When the patient last read, in milliseconds like all times of the chat service. */
  readAt: number | null;
  unread: number;
  messages: ChatMessage[];
}

export interface ChatMessage {
  messageId: number;
  createdAt: number;
  sender: 'patient' | 'practice';
  message: string;
  /** Set for cards, whose content stands in `data` as JSON. */
  customType: string;
  data: string;
}
