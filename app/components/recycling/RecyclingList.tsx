import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

import { RowKeys } from './RowKeys';

interface RecyclingListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/** A long list, which draws only the rows around those in view. */
export const RecyclingList = <Item,>(props: RecyclingListProps<Item>) => (
  <RowKeys>
    <FlashList {...props} />
  </RowKeys>
);
