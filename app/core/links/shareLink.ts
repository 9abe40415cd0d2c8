import { shareText } from '@/platform/share';

import { loc } from '../localisation';
import { error, messageForReport, showToast } from '../logger';

/** Offers a link, and what is written around it, to other programs. */
export async function shareLink(text: string, title?: string): Promise<void> {
  try {
    const isCopied = await shareText(text, title);
    if (isCopied) showToast({ message: loc.t('link_copied_generic') });
  } catch (failure) {
    error({ message: messageForReport(failure), track: true });
  }
}
