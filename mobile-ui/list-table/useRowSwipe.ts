import { useLatest } from 'app/hooks/useLatest';
import { useEffect, useState } from 'react';
import { type IRowSwipeLook, type IRowSwipeSettings, RowSwipe } from './RowSwipe';

export function useRowSwipe(settings: IRowSwipeSettings): [RowSwipe, IRowSwipeLook] {
  const latestSettings = useLatest(settings);
  const [look, setLook] = useState<IRowSwipeLook>({});
  const [swipe] = useState(() => new RowSwipe(latestSettings, setLook));
  useEffect(() => () => swipe.leave(), [swipe]);
  return [swipe, look];
}
