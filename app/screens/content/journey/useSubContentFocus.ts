import type { JOURNEY } from 'app/navigation/routes/library';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { debounce } from 'app/utils/debounce';
import { type RefObject, useEffect, useState } from 'react';
import type { ScrollView } from 'react-native';

const LAYOUT_SETTLES_MS = 300;

/** Scrolls to the part of a journey that the route names, as soon as the position of its card is known. */
export function useSubContentFocus(scrollRef: RefObject<ScrollView | null>) {
  const { subContentId } = useRouteParams<typeof JOURNEY>();
  const [focusY, setFocusY] = useState<number>();
  const [setFocusScrollY] = useState(() => debounce((y: number) => setFocusY(y), LAYOUT_SETTLES_MS));

  useEffect(() => setFocusScrollY.cancel, [setFocusScrollY]);
  useEffect(() => {
    if (focusY) scrollRef.current?.scrollTo({ y: focusY, animated: true });
  }, [focusY, scrollRef]);

  // From a link, the id is a text.
  return { subContentId: Number(subContentId), isHighlight: focusY !== undefined, setFocusScrollY };
}
