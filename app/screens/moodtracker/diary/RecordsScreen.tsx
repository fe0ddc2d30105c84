import { useIsFocused } from '@react-navigation/native';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { useToday } from 'app/hooks/useToday';
import { DiaryCalendar } from 'app/screens/moodtracker/calendar/DiaryCalendar';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalRecords } from './ModalRecords';
import { useRecordsScreen } from './useRecordsScreen';

const MIN_RESTING_HEIGHT = 150;

/** Begins anew each day: after a night with the diary open, the next record would otherwise count for yesterday. */
export function RecordsScreen() {
  return <Records key={useToday().valueOf()} />;
}

/** The calendar, and under it the records of the chosen day, in a sheet that can be pulled over it. */
function Records() {
  const { diary, error, isLoading, selectedDate, records, selectDay, changeMonth, addRecord, retry } =
    useRecordsScreen();
  const isFocused = useIsFocused();
  const [{ height: tabHeight = 0 }, onTabLayout] = useOnLayout();
  const [{ height: calendarHeight = tabHeight }, onCalendarLayout] = useOnLayout();
  const [isRaised, setIsRaised] = useState(false);
  if (isRaised && !isFocused) setIsRaised(false);

  const roomBelow = tabHeight - calendarHeight;
  const hasRoom = roomBelow >= MIN_RESTING_HEIGHT;

  function showDay(date: string) {
    setIsRaised(!hasRoom);
    selectDay(date);
  }

  return (
    <ContentWrapper error={error} retry={retry} useSafeArea={false} disableStatusBar backgroundColor={Color.White}>
      <View style={styles.tab} testID="RecordsScreen" onLayout={onTabLayout}>
        <View style={styles.calendar} onLayout={onCalendarLayout}>
          <DiaryCalendar
            diary={diary}
            selectedDate={selectedDate}
            onSelectPress={showDay}
            onMonthChange={changeMonth}
          />
        </View>
        {tabHeight > 0 && (
          <ModalRecords
            selectedDate={selectedDate}
            records={records}
            isLoading={isLoading}
            isRaised={isRaised}
            restingHeight={isFocused && hasRoom ? roomBelow : 0}
            raisedHeight={tabHeight - unit(2)}
            onRaise={setIsRaised}
            onAddRecord={addRecord}
          />
        )}
      </View>
    </ContentWrapper>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 }, calendar: { paddingTop: unit(2), paddingBottom: unit(0.25) } });
