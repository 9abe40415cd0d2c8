import type { Writing } from '../../unsent';
import { withoutArrived } from '../session/arrivals';
import type { ChatMessage } from '../session/chatMessage';
import type { QvChat } from '../session/QvChat';
import { splitTextInChunks } from '../session/splitTextInChunks';

/** Tells what has arrived, and what is left of the text with how that was tried. */
type Note = (left: Writing, arrived: ChatMessage[]) => void;

/** Sends a text in pieces, each once the one before has arrived. */
export async function sendText(chat: QvChat, { text, tried }: Writing, note: Note) {
  let left: Writing = { text, tried };
  if (tried) {
    const newer = await chat.fetchNewer(tried.since);
    left = withoutArrived(left, newer);
    note(left, newer);
  }
  for (const piece of splitTextInChunks(left.text)) {
    const noteSince = (since: number) => note({ ...left, tried: { text: piece, since } }, []);
    const message = await chat.sendText(piece, noteSince);
    left = { text: left.text.slice(piece.length) };
    note(left, [message]);
  }
}
