/*
 * Builds the text of a feedback message from labelled values, escaping each value so that markup
 * typed by the user shows as text.
 */
import type { UserProfile } from '@/store/user/types';

const REASON = 'Issue Found';

const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
/**
 * A single pass over the text, so the ampersand that a replaced sign brings in isn't escaped a
 * second time.
 */
const asText = (text: string) => text.replace(/[&<>"]/g, (sign) => signs[sign] ?? sign);

interface Feedback {
  profile: Pick<UserProfile, 'id' | 'loginUsername' | 'culture'>;
  appVersion?: string;
  system: string;
  comment: string;
}

/** What customer service reads: a line of HTML for each thing, in a single text. */
export function getFeedbackMessage({ profile, appVersion, system, comment }: Feedback) {
  const lines: [string, string | number | null | undefined][] = [
    ['User Id', profile.id],
    ['Email', profile.loginUsername],
    ['Culture Id', profile.culture],
    ['Version App', appVersion],
    ['Operating System', system],
    ['Reason', REASON],
    ['Comment', comment],
  ];
  // A missing value becomes an empty text: its label stays, and the number of lines is the same
  // for each message.
  return lines
    .map(([name, value]) => `<b>${name}:</b> ${asText(String(value ?? ''))}`)
    .join('<br />');
}
