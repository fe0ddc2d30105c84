import { Schedule } from 'app/components/booking/schedule/Schedule';
import { BottomCalendar, type IBottomCalendarHandle } from 'app/components/calendar/BottomCalendar';
import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useUpcomingDay } from 'app/hooks/useToday';
import { NavigationService } from 'app/navigation/NavigationService';
import type { PROFESSIONAL_DETAILS_SCREEN } from 'app/navigation/routes/professional-profile';
import { useTrackerRouteParams } from 'app/navigation/tracker-params/useTrackerRouteParams';
import { isRecord } from 'app/utils/isRecord';
import { Color } from 'mobile-ui/colors/Color';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { NavButton } from 'mobile-ui/nav-bar/NavButton';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Waiting } from './blocks/Waiting';
import { ProfessionalProfile } from './ProfessionalProfile';
import { shareProfile } from './shareProfile';
import { useProfessionalDetails } from './useProfessionalDetails';

const TEST_ID = 'ProfessionalDetailsScreen';

export function ProfessionalDetailsScreen() {
  const t = useTranslation('PROFESSIONAL');
  const { trackerParams, ...params } = useTrackerRouteParams<typeof PROFESSIONAL_DETAILS_SCREEN>();
  const { professional, planId, error, retry } = useProfessionalDetails(params, trackerParams);
  const calendar = useRef<IBottomCalendarHandle>(null);
  const [date, setDate] = useUpcomingDay(params.date);
  const isGone = isRecord(error) && error.status === 404;

  const shareButton = professional?.profileUrl ? (
    <NavButton.Share onPress={() => shareProfile(professional, trackerParams)} testID={`${TEST_ID}-share-button`} />
  ) : null;
  const schedule = (
    <Schedule
      selectedDate={date}
      onSelectDate={setDate}
      onToggleCalendarModal={() => calendar.current?.toggle()}
      trackParams={trackerParams}
      testID={`${TEST_ID}-schedule`}
    />
  );

  return (
    <View style={styles.screen} testID={TEST_ID}>
      <NavBar
        title={t('NAV_TITLE')}
        showShadow
        rightButtons={[shareButton]}
        onPressGoBack={() => NavigationService.goBack()}
      />
      {professional && (
        <ProfessionalProfile
          key={professional.id}
          professional={professional}
          schedule={schedule}
          selectedSubscriptionId={planId}
          trackerParams={trackerParams}
          testID={TEST_ID}
        />
      )}
      {!professional &&
        (error ? <ErrorState message={t(isGone ? 'NOT_FOUND' : 'LOAD_FAILED')} retry={retry} /> : <Waiting />)}
      <BottomCalendar ref={calendar} date={date} onSelectScheduleDate={setDate} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.White } });
