import { type NavigationProp, type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import type { DirectionsMonth } from 'app/components/calendar/DirectionsMonth';
import { NavigationService } from 'app/navigation/NavigationService';
import { EMOTIONS_SCREEN, type MOODTRACKER_DIARY_RECORDS, MOODTRACKER_STACK } from 'app/navigation/routes/moodtracker';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { useWeeklyAnalysisModal } from 'app/screens/moodtracker/analysis/useWeeklyAnalysisModal';
import { momentToDate, readTargetDate, recordsOfDay, toDayText } from 'app/screens/moodtracker/diaryDates';
import { MoodTrackerDiaryAT } from 'app/screens/moodtracker/moodTrackers';
import { useDiaryMonths } from 'app/screens/moodtracker/useDiaryMonths';
import { dayjs } from 'app/utils/dates';
import { useEffect, useEffectEvent, useState } from 'react';

const MONTH_MOVES_PAUSE_MS = 100;

/** The chosen day of the records tab, and the loading of the months around it. */
export function useRecordsScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  const { targetDate } = useRouteParams<typeof MOODTRACKER_DIARY_RECORDS>();
  const { diary, error, isLoading, loadMonth, loadMonthAndPrevious } = useDiaryMonths();
  const { openWeeklyModal } = useWeeklyAnalysisModal();
  const [selectedDate, setSelectedDate] = useState(() => toDayText(new Date()));
  const [movedTo, setMovedTo] = useState<Date>();
  const selectedDay = momentToDate(selectedDate);

  const loadAround = useEffectEvent(loadMonthAndPrevious);
  useEffect(() => {
    if (!movedTo) return;
    const timer = setTimeout(() => loadAround(movedTo), MONTH_MOVES_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [movedTo]);

  // After a save, the record flow opens this tab with the day of the record.
  const arrive = useEffectEvent((day: Date) => {
    setSelectedDate(toDayText(day));
    loadMonth(day);
    navigation.setParams({ targetDate: null });
    openWeeklyModal();
  });
  useEffect(() => {
    const day = readTargetDate(targetDate);
    if (isFocused && day) arrive(day);
  }, [isFocused, targetDate]);

  function selectDay(date: string) {
    if (date === selectedDate) return;
    MoodTrackerDiaryAT.clickDay({ date });
    setSelectedDate(date);
  }

  function changeMonth(month: Date, direction: DirectionsMonth) {
    MoodTrackerDiaryAT.clickMonth({ direction });
    setMovedTo(month);
  }

  function addRecord() {
    const date = selectedDay.toISOString();
    MoodTrackerDiaryAT.addRecord({ date });
    NavigationService.navigateNested(MOODTRACKER_STACK, EMOTIONS_SCREEN, { targetDate: date, source: 'diary' });
  }

  const records = recordsOfDay(diary, selectedDay);

  // After a failure the calendar starts on the current month again, and the analysis needs the one before too.
  function retry() {
    loadMonthAndPrevious(new Date());
    if (!dayjs().isSame(selectedDay, 'month')) loadMonth(selectedDay);
  }

  return { diary, error, isLoading, selectedDate, records, selectDay, changeMonth, addRecord, retry };
}
