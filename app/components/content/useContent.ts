import type { LibraryContent } from 'app/services/content/LibraryContent';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { oneContentSelector } from 'app/store/library/librarySelectors';

/** One content of the library's store. Let a card take its own, so that a playing content redraws no list. */
export function useContent(id: number): LibraryContent | undefined {
  return useAppSelector((state) => oneContentSelector(state, id));
}
