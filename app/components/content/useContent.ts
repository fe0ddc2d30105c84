import type { LibraryContent } from 'app/services/content/LibraryContent';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { oneContentSelector } from 'app/store/library/librarySelectors';

/** One content of the library's store. Call it in each card: in the list, a playing content would redraw all cards. */
export function useContent(id: number): LibraryContent | undefined {
  return useAppSelector((state) => oneContentSelector(state, id));
}
