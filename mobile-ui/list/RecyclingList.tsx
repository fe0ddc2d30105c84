import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

type RecyclingListHandle<Item> = FlashListRef<Item>;
type IRecyclingListProps<Item> = FlashListProps<Item> & { ref?: Ref<RecyclingListHandle<Item>> };

// After a new search the new first row must be in sight, so the list does not hold on to the old one.
const FROM_THE_TOP = { disabled: true };

/** For about fifty rich rows and more. Rows are recycled for other items: copy no item into a row's state. */
export function RecyclingList<Item>(props: IRecyclingListProps<Item>) {
  return <FlashList maintainVisibleContentPosition={FROM_THE_TOP} {...props} />;
}
