/*
 * Translation keys of the list titles; the Record type demands one for each category.
 */
import type { TranslationKey } from '@/core/localisation';

import type { ListCategory } from './queries';

export const categoryTitles: Record<ListCategory, TranslationKey> = {
  Main: 'chat_for_doctors_inbox_category',
  Archived: 'chat_for_doctors_inbox_read_messages',
};
