import { useIsFocused } from '@react-navigation/native';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { professionalResourceSelector } from 'app/store/professionals/professionalSelectors';
import type { LoadThunk } from 'app/store/professionals/professionalThunks';
import { useEffect, useEffectEvent, useState } from 'react';

interface Loaded {
  key: Identifier;
  id?: Identifier;
  error?: unknown;
}

/**
 * For a screen about one professional. The store holds whoever any screen loaded last, so this gives its professional
 * only while that is the one whom this screen's own load brought, and loads again on the way back from another.
 * `key` is the slug or id asked for; without one nothing is loaded.
 */
export function useShownProfessional<Key extends Identifier>(
  key: Key | undefined,
  load: (key: Key) => LoadThunk<Professional>,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const held = useAppSelector((state) => professionalResourceSelector(state).data);
  const [loaded, setLoaded] = useState<Loaded>();

  const own = loaded?.key === key ? loaded : undefined;
  const professional = own?.id !== undefined && held?.id === own.id ? held : undefined;
  const isDue = isFocused && !professional && !own?.error;

  const run = useEffectEvent(async (asked: Key) => {
    const result = await dispatch(load(asked));
    if (result.outcome === 'done') setLoaded({ key: asked, id: result.answer.id });
    if (result.outcome === 'failed') setLoaded({ key: asked, error: result.error });
  });
  useEffect(() => {
    if (isDue && key !== undefined) void run(key);
  }, [isDue, key]);

  return { professional, error: own?.error, retry: () => setLoaded(undefined) };
}
