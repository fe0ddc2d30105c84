import { useTranslation } from 'app/config/translations/useTranslation';
import { useToday } from 'app/hooks/useToday';
import { dayjs } from 'app/utils/dates';
import type { Dayjs } from 'dayjs';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { BLACK } from 'mobile-ui/legacy/legacyPalette';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomCalendarStrip } from './BottomCalendarStrip';
import { CalendarPicker } from './CalendarPicker';
import type { ISelectionReport } from './calendarTypes';

export interface IBottomCalendarHandle {
  toggle: () => void;
  close: () => void;
}

interface IBottomCalendarProps {
  ref?: Ref<IBottomCalendarHandle>;
  /** The marked day. It also decides the first month on show. */
  date?: Dayjs | null;
  onSelectScheduleDate: (day: Dayjs) => void;
}

const OPEN_HEIGHT = 430;
const BACKDROP_COLOR = Color.hexToRGBA(BLACK, 0.6);
// Long enough to see the picked day marked.
const CLOSE_DELAY_MS = 100;

/** A sheet over its parent view for picking one day, from today on. A press on a day picks it and closes the sheet. */
export function BottomCalendar({ ref, date, onSelectScheduleDate }: IBottomCalendarProps) {
  const t = useTranslation('CALENDAR');
  const insets = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const today = useToday().toDate();
  const [position] = useState(() => new Animated.Value(1));
  const closeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const close = () => setIsOpen(false);

  const toggle = () => setIsOpen((wasOpen) => !wasOpen);

  function pick({ selected }: ISelectionReport) {
    if (selected) onSelectScheduleDate(dayjs(selected));
    clearTimeout(closeTimer.current);
    closeTimer.current = setTimeout(close, CLOSE_DELAY_MS);
  }

  useImperativeHandle(ref, () => ({ toggle, close }));
  useEffect(() => () => clearTimeout(closeTimer.current), []);

  return (
    <Sheet
      inline
      visible={isOpen}
      label={t('CHOOSE_DAY')}
      snapHeights={[OPEN_HEIGHT + insets.bottom]}
      position={position}
      hasGrip={false}
      header={<BottomCalendarStrip position={position} onPress={toggle} />}
      backdropColor={BACKDROP_COLOR}
      style={styles.panel}
      onDismiss={close}
    >
      <CalendarPicker
        initialDate={date?.toDate()}
        selectedDate={date?.toDate()}
        minDate={today}
        style={styles.calendar}
        onSelected={pick}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: unit(2.5), borderTopRightRadius: unit(2.5) },
  calendar: { width: '90%', alignSelf: 'center', marginTop: unit(1) },
});
