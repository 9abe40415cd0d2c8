/*
 * Measures a conversation of 2,000 messages in two ways: the time from a press in the inbox to its
 * painted title, and the longest task while it is scrolled up to its oldest message. The messages
 * are stored in the backend before the calendar opens, so the app meets them as existing history.
 * The backend is reset before and after, so that they do not reach other measurements.
 */
import { backend } from '../e2e/support/backend';
import { findLongestTask, openCalendar } from './browser';
import { timeOpening } from './pictures';
import { atOnce, longestTask, type Result } from './results';
import { scrollTo } from './scrolling';

const COUNT = 2000;
const LUCIA = 1003;
const HOUR = 60 * 60 * 1000;
const FIRST = 'Is this the right place to ask?';

/** One message an hour up to now. */
function fillConversation() {
  const now = Date.now();
  // Index 0 is 2,000 hours old and index 1999 one hour. Only the oldest carries the text of FIRST,
  // which the scrolling looks for.
  const messages = Array.from({ length: COUNT }, (_, index) => ({
    messageId: 1_000_000 + index,
    createdAt: now - (COUNT - index) * HOUR,
    sender: index % 3 ? 'practice' : 'patient',
    message: index ? `Answer ${index}. ${'Take it after breakfast. '.repeat(index % 5)}` : FIRST,
    customType: '',
    data: '',
  }));
  return backend.change({ chats: { [LUCIA]: { messages } } });
}

export async function measureChat(): Promise<Result[]> {
  await backend.reset();
  await fillConversation();
  const { device, page } = await openCalendar('agenda-appointment');
  await page.getByTestId('tab-conversationList').click();
  const conversation = page.getByTestId('conversation-item').filter({ hasText: 'Lucía' });
  const opening = await timeOpening(page, {
    press: conversation,
    picture: 'navigation-bar-title',
  });

  // timeOpening ends each round by going back, so the conversation has to be opened once more.
  await conversation.click();
  // The inbox below shows the newest one too.
  const messages = page.getByTestId('messages');
  await messages.getByText(`Answer ${COUNT - 1}.`).waitFor();
  await page.waitForTimeout(1500);
  const scrolling = await findLongestTask(page, () =>
    scrollTo(page, messages.getByText(FIRST), 'up'),
  );
  await device.close();
  await backend.reset();
  return [
    atOnce('from the press on a conversation to its frame', opening),
    longestTask(`${COUNT} messages, scrolled up to the first`, scrolling),
  ];
}
