import type { FlashListRef } from '@shopify/flash-list';

import type { AgendaItem } from '../requests/types';

/** Brings a row to the top, also where only the room below the last row makes that possible. */
export async function scrollToRow(list: FlashListRef<AgendaItem> | null, index: number) {
  if (!list) return;
  await list.scrollToIndex({ index, animated: true });
  const offset = list.getLayout(index)?.y ?? 0;
  const reachedByList = list.getChildContainerDimensions().height - list.getWindowSize().height;
  if (offset > reachedByList) list.scrollToOffset({ offset, animated: true });
}
