import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { Schedule } from 'app/components/booking/schedule/Schedule';
import { placeOfZone } from 'app/components/booking/timeZoneLabel';
import { useShownProfessional } from 'app/components/booking/useShownProfessional';
import { FullScreenLumoActivityIndicator } from 'app/components/legacy/FullScreenLumoActivityIndicator';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import type { RESCHEDULE_SCREEN } from 'app/navigation/routes/booking';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { locale } from 'app/platform/locale';
import type { Appointment } from 'app/services/appointments/Appointment';
import { parseInstant } from 'app/services/appointments/parseInstant';
import { mySessionItems, mySessionRescheduleLoading } from 'app/store/appointments/appointmentSelectors';
import { findAppointments } from 'app/store/appointments/appointmentThunks';
import { clearError } from 'app/store/feedback/feedbackActionCreators';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { findProfessionalById, findProfessionalBySlug } from 'app/store/professionals/professionalThunks';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { IS_IPHONE_WITH_NOTCH } from 'mobile-ui/legacy/deviceValues';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { ProfessionalPage } from './ProfessionalPage';

const HEADER_HEIGHT = IS_IPHONE_WITH_NOTCH ? 80 : 70;
/** The loader outlasts a request by this much, so that the times don't flash before the screen closes. */
const LOADER_LINGER_MS = 100;

/** Moves a paid session. A link brings no session, and then the screen closes itself. */
export function RescheduleScreen() {
  const { appointment, slug } = useRouteParams<typeof RESCHEDULE_SCREEN>();
  const dispatch = useAppDispatch();
  // Not every session knows the slug of its professional.
  const professionalKey = slug || appointment?.professionalId;
  const isComplete = Boolean(appointment?.id && professionalKey);
  useEffect(() => {
    if (!isComplete) NavigationService.goBack();
  }, [isComplete]);

  // An error banner about the former professional must not stay for this one.
  const formerKey = useRef(professionalKey);
  useEffect(() => {
    if (formerKey.current !== professionalKey) dispatch(clearError());
    formerKey.current = professionalKey;
  }, [professionalKey, dispatch]);

  return appointment && isComplete ? <Reschedule key={professionalKey} appointment={appointment} slug={slug} /> : null;
}

function Reschedule({ appointment, slug }: { appointment: Appointment; slug?: string }) {
  const t = useTranslation('RESCHEDULE');
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  // At the top, the button that leads there would only cover the times.
  const [isScrolled, setIsScrolled] = useState(false);
  const shown = useShownProfessional(slug || appointment.professionalId, (key) =>
    slug ? findProfessionalBySlug(slug) : findProfessionalById(key),
  );
  const isCovered = useLingering(useAppSelector(mySessionRescheduleLoading));

  const sessions = useAppSelector(mySessionItems);
  const ensureList = useEffectEvent(() => sessions || dispatch(findAppointments()));
  useEffect(() => void ensureList(), []);

  // When the server refuses a move, the reloaded list tells whether the professional has moved the session.
  const { day } = sessions?.find(({ id }) => id === appointment.id) ?? appointment;
  const currentTime = `${parseInstant(day).format('ddd, D [de] MMMM, HH[:]mm [GMT]Z')} (${placeOfZone(locale.timeZone())})`;
  const notice = (
    <View style={styles.notice}>
      <Text.Body1 role="heading" size={20} height={28} weight="600">
        {t('CURRENT_TIME')}
      </Text.Body1>
      <Text.Body2 weight="600">{currentTime}</Text.Body2>
      <Text.Body2 size={15} weight="300">
        {t('ONLY_ONCE')}
      </Text.Body2>
    </View>
  );

  return (
    <View style={styles.screen}>
      <ProfessionalPage
        ref={page}
        shown={shown}
        barHeight={HEADER_HEIGHT}
        notice={notice}
        onScrolledChange={setIsScrolled}
      >
        <Schedule isReschedule rescheduleId={appointment.id} trackParams={{ from: FROM_TYPE.RescheduleScreen }} />
      </ProfessionalPage>
      {isScrolled && (
        <Touchable
          accessibilityLabel={t('BACK_TO_TOP')}
          style={styles.toTop}
          onPress={() => page.current?.scrollTo({ y: 0, animated: true })}
        >
          <Icon name={IconName.TopAngle} size={20} color={Color.Primary} />
        </Touchable>
      )}
      <FullScreenLumoActivityIndicator isLoading={isCovered} />
    </View>
  );
}

function useLingering(isBusy: boolean): boolean {
  const [lingers, setLingers] = useState(true);
  useEffect(() => {
    if (isBusy) return setLingers(true);
    const timer = setTimeout(() => setLingers(false), LOADER_LINGER_MS);
    return () => clearTimeout(timer);
  }, [isBusy]);
  return isBusy || lingers;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  notice: {
    gap: unit(1),
    margin: unit(2),
    padding: unit(2),
    borderRadius: unit(2),
    backgroundColor: Color.Background.Mist,
  },
  toTop: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: Color.Majorelle[100],
  },
});
