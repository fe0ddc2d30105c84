import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

type RecyclingListHandle<Item> = FlashListRef<Item>;
type IRecyclingListProps<Item> = FlashListProps<Item> & { ref?: Ref<RecyclingListHandle<Item>> };

// A new first row, as after a new search, is to be seen: the list does not hold on to the old one.
const FROM_THE_TOP = { disabled: true };

/** For about fifty rich rows and more. Rows are recycled, so they keep no state that was taken from their item. */
export function RecyclingList<Item>(props: IRecyclingListProps<Item>) {
  return <FlashList maintainVisibleContentPosition={FROM_THE_TOP} {...props} />;
}
