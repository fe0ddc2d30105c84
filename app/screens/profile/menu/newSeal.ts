import { useToday } from 'app/hooks/useToday';
import type { PersistencyConfig } from 'app/store/persistent-state/PersistencyConfig';
import { usePersistentState } from 'app/store/persistent-state/usePersistentState';
import { dayjs } from 'app/utils/dates';
import { useEffect, useEffectEvent } from 'react';
import { isLink, type ListDataItemId, type ProfileMenuItem } from './ProfileMenuItem';

const NEW_SEAL_KEY = 'new-seal';
const MAX_TIME_TO_DISPLAY_NEW_SEAL = 30;
const DAY_IN_SECONDS = 86_400;

const newSealConfig: PersistencyConfig = { key: NEW_SEAL_KEY, timeToLive: 'forever' };

/** By row: the start of the day on which it was first listed, in Unix seconds. */
type FirstListed = Partial<Record<ListDataItemId, number>>;
const NONE_LISTED: FirstListed = {};

const startOfToday = () => dayjs().startOf('day').unix();

/** The seal shows on the first day and for 30 more. A day that is missing or unreadable counts as today. */
export function isSealDue(firstListed: unknown, today: number): boolean {
  const days = Math.round((today - (Number(firstListed) || today)) / DAY_IN_SECONDS);
  return days <= MAX_TIME_TO_DISPLAY_NEW_SEAL;
}

export function useIsSealDue(id: ListDataItemId): boolean {
  const [firstListed] = usePersistentState(newSealConfig, NONE_LISTED);
  return isSealDue(firstListed[id], useToday().unix());
}

/** Starts the period of each new row, also of one that this user does not see. */
export function useRecordNewRows(items: readonly ProfileMenuItem[]): void {
  const [firstListed, setFirstListed, isLoaded] = usePersistentState(newSealConfig, NONE_LISTED);
  const record = useEffectEvent((id: ListDataItemId) =>
    setFirstListed((others) => ({ ...others, [id]: startOfToday() })),
  );

  useEffect(() => {
    if (!isLoaded) return;
    for (const { id, isNew } of items.filter(isLink)) if (isNew && !Number(firstListed[id])) record(id);
  }, [items, firstListed, isLoaded]);
}
