export interface Chat {
  /** The list of conversations that it stands in. */
  category: 'Main' | 'Archived';
  /** Older conversations are asked for in another way. */
  isOlder: boolean;
  isFrozen: boolean;
  /** When the patient last read, in milliseconds like all times of the chat service. */
  readAt: number | null;
  unread: number;
  messages: ChatMessage[];
}

export interface ChatMessage {
  messageId: number;
  createdAt: number;
  /** The platform writes in the practice's name. */
  sender: 'patient' | 'practice' | 'platform';
  message: string;
  /** Set for cards, whose content stands in `data` as JSON. */
  customType: string;
  data: string;
  /** The content in Base64. */
  file?: { name: string; type: string; content: string };
}
