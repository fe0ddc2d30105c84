import { useIsFocused } from '@react-navigation/native';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { professionalResourceSelector } from 'app/store/professionals/professionalSelectors';
import { keepProfessional, type LoadThunk } from 'app/store/professionals/professionalThunks';
import { useEffect, useEffectEvent, useState } from 'react';

interface Loaded {
  key: Identifier;
  planId?: Identifier;
  id?: Identifier;
  error?: unknown;
}

/**
 * For a screen about one professional. The store holds only the professional whom any screen loaded last. So this hook
 * gives the store's professional only if this screen loaded them, and otherwise loads them again once it is in front.
 * `key` is the slug or id to load; without it nothing is loaded. Priced by another plan, or by none, the same person
 * counts as another professional.
 */
export function useShownProfessional<Key extends Identifier>(
  key: Key | undefined,
  load: (key: Key, planId?: Identifier) => LoadThunk<Professional>,
  plan?: Identifier | null,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const held = useAppSelector((state) => professionalResourceSelector(state).data);
  const [loaded, setLoaded] = useState<Loaded>();
  const planId = plan || undefined;

  const own = loaded?.key === key && loaded?.planId === planId ? loaded : undefined;
  const isHeld = own?.id !== undefined && held?.id === own.id && held.pricedByPlanId === planId;
  const professional = isHeld ? held : undefined;
  const isDue = isFocused && !professional && !own?.error;

  const run = useEffectEvent(async (asked: Key) => {
    const result = await dispatch(load(asked, planId));
    if (result.outcome === 'done') setLoaded({ key: asked, planId, id: result.answer.id });
    if (result.outcome === 'failed') setLoaded({ key: asked, planId, error: result.error });
  });
  useEffect(() => {
    if (isDue && key !== undefined) void run(key);
  }, [isDue, key, planId]);

  const keepOwn = useEffectEvent(() => professional && dispatch(keepProfessional()));
  useEffect(() => {
    if (isFocused) keepOwn();
  }, [isFocused]);

  return { professional, error: own?.error, retry: () => setLoaded(undefined) };
}
