import { useIsFocused } from '@react-navigation/native';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import type { Identifier } from 'app/services/Identifier';
import type { AvailabilitySlot } from 'app/services/professionals/AvailabilitySlot';
import { mySessionRescheduleSuccess } from 'app/store/appointments/appointmentSelectors';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { professionalResourceSelector } from 'app/store/professionals/professionalSelectors';
import {
  findAvailabilitySlotsForProfessional,
  findAvailabilitySlotsForRecurrenceProfessional,
} from 'app/store/professionals/professionalThunks';
import type { Dayjs } from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';

interface DayQuery {
  professionalId: Identifier | undefined;
  day: Dayjs;
  isForRecurrence?: boolean;
  /** Called with the day at the start of every load. */
  onLoad?: (day: Dayjs) => void;
}

/**
 * Keeps one day's free times fresh while the screen is in front. Buttons show only the hour, so nobody would notice the
 * times of another day or professional: `slots` is absent unless the store's list was loaded for these.
 */
export function useDaySlots({ professionalId, day, isForRecurrence, onLoad }: DayQuery) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const held = useAppSelector((state) => professionalResourceSelector(state).availabilitySlots);
  const [settled, setSettled] = useState<{ key: string; slots?: AvailabilitySlot[] }>();
  const key = `${professionalId} ${day.format('YYYY-MM-DD')}`;

  async function load() {
    onLoad?.(day);
    if (professionalId === undefined) return;
    const find = isForRecurrence
      ? findAvailabilitySlotsForRecurrenceProfessional
      : findAvailabilitySlotsForProfessional;
    const range = { professionalId, startDate: day.startOf('day'), endDate: day.endOf('day').millisecond(0) };
    const result = await dispatch(find(range));
    if (result.outcome !== 'dropped')
      setSettled({ key, slots: result.outcome === 'done' ? result.answer.slots : undefined });
  }

  const loadIfInFront = useEffectEvent(() => {
    if (isFocused) void load();
  });
  useEffect(() => loadIfInFront(), [isFocused, key]);

  // The server often refuses to move a session because somebody else has taken the time, so the times load again.
  const wasMoveRefused = useAppSelector(mySessionRescheduleSuccess) === false;
  useEffect(() => {
    if (wasMoveRefused) loadIfInFront();
  }, [wasMoveRefused]);

  useAppFocusEffect(() => isFocused && load());

  const own = settled?.key === key && !held.isLoading ? settled : undefined;
  return {
    slots: own?.slots === held.data ? own?.slots : undefined,
    nextSlot: held.nextSlot,
    hasFailed: own !== undefined && !own.slots,
    reload: load,
  };
}
