import { useRef, useState } from 'react';

import { trackEvent } from '@/analytics';
import { rememberDoctor } from '@/core/forgetting';
import { loc } from '@/core/localisation';
import { hideToast } from '@/core/toastChannel';
import { isPicture, type PickedFile } from '@/platform/attachmentPicker';

import {
  type ChatMessage,
  MESSAGE_TYPE_FILE,
  MESSAGE_TYPE_IMAGE,
  MESSAGE_TYPE_TEXT,
} from '../session/chatMessage';
import type { QvChat } from '../session/QvChat';
import { addToDraft } from './drafts';
import { tellSender, UNSENT } from './tellSender';

/** What is being sent shows at once, as it will look when it has arrived. */
function toOutgoing(messageId: number, content: string, file?: PickedFile): ChatMessage {
  const hasPicture = file && isPicture(file);
  return {
    messageId,
    createdAt: Date.now(),
    type: hasPicture ? MESSAGE_TYPE_IMAGE : file ? MESSAGE_TYPE_FILE : MESSAGE_TYPE_TEXT,
    isOwn: true,
    isOnItsWay: true,
    content,
    data: '',
    file: file && {
      url: file.uri,
      type: file.type,
      name: file.name,
      thumbnailUrl: hasPicture ? file.uri : undefined,
    },
  };
}

interface Sending {
  patientId: number;
  getChat: () => Promise<QvChat>;
  addMessages: (messages: ChatMessage[]) => void;
}

function tellUnsent(wasPartSent: boolean, errors: unknown[]) {
  tellSender({
    id: UNSENT,
    message: loc.t(
      wasPartSent
        ? 'chat_error_message_cannot_send_part_of_message'
        : 'chat_error_message_cannot_send_message',
    ),
    data: { wasMessageSentInChunks: wasPartSent, errors },
  });
}

export function useSending({ patientId, getChat, addMessages }: Sending) {
  const [outgoing, setOutgoing] = useState<ChatMessage[]>([]);
  const [hasSent, setHasSent] = useState(false);
  /** Below zero, where the service has none. */
  const lastId = useRef(0);
  /** What comes back does so in the order in which it was written. */
  const lastText = useRef<Promise<unknown>>(Promise.resolve());

  function show(text: string, file?: PickedFile) {
    lastId.current -= 1;
    const message = toOutgoing(lastId.current, text, file);
    setOutgoing((all) => [...all, message]);
    return () => setOutgoing((all) => all.filter((each) => each !== message));
  }

  async function sendText(text: string) {
    trackEvent('patientsChat', 'sendMessage', { label: 'text' });
    const isSameDoctor = rememberDoctor();
    const hide = show(text);
    const earlier = lastText.current;
    const sending = getChat()
      .then((chat) => chat.sendMessageInChunks(text))
      .catch((failure) => ({ messages: [], unsent: text, errors: [failure] }));
    lastText.current = Promise.all([earlier, sending]);
    await earlier;
    const { messages, unsent, errors } = await sending;
    addMessages(messages);
    hide();
    setHasSent(true);
    if (!unsent) return hideToast(UNSENT);
    if (isSameDoctor()) addToDraft(patientId, unsent);
    tellUnsent(messages.length > 0, errors);
  }

  async function sendFile(file: PickedFile) {
    const hide = show('', file);
    try {
      const chat = await getChat();
      addMessages([await chat.sendFile(file)]);
    } catch (failure) {
      return { file, failure };
    } finally {
      hide();
    }
  }

  /** Gives those that could not be sent. */
  async function sendFiles(files: PickedFile[]): Promise<PickedFile[]> {
    trackEvent('patientsChat', 'sendMessage', { label: 'file' });
    const unsent = (await Promise.all(files.map(sendFile))).filter((each) => each !== undefined);
    setHasSent(true);
    if (unsent.length) {
      tellSender({
        message: loc.t('attach_files_error_message_generic'),
        data: { errors: unsent.map(({ failure }) => failure) },
      });
    }
    return unsent.map(({ file }) => file);
  }

  return { outgoing, hasSent, sendText, sendFiles };
}
