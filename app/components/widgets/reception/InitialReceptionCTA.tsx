import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { CTAButton } from 'app/components/legacy/CTAButton';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { InitialReceptionRoutes } from 'app/navigation/routes/initial-reception';
import type { Identifier } from 'app/services/Identifier';
import { currentProfileSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { firstWordOf } from 'app/utils/firstWordOf';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { ReceptionAT } from './ReceptionAT';

interface IInitialReceptionCTAProps {
  appointmentId: Identifier;
  professionalId?: Identifier;
  professionalName?: string;
  /** Sent with the events. `FROM_TYPE.AppointmentWidget` also gives the quieter look. */
  from: string;
  testID?: string;
}

const FADE_IN = { from: 0, duration: 1000, easing: Easing.out(Easing.exp) };

/** A speech bubble that invites to the questions about a booked session. */
export function InitialReceptionCTA({ from, testID = 'InitialReceptionCTA', ...session }: IInitialReceptionCTAProps) {
  const t = useTranslation('CHECKOUT.SUCCESS.INITIAL_RECEPTION_CTA');
  const profile = useAppSelector(currentProfileSelector);
  const opacity = useTransitionTo(1, FADE_IN);
  const isInWidget = from === FROM_TYPE.AppointmentWidget;
  const username = firstWordOf(profile?.displayName);

  useEffect(() => ReceptionAT.receptionCTACardView({ from }), [from]);

  function openQuestions() {
    ReceptionAT.receptionCTAAnswerBtnClick({ profileId: profile?.id, appointmentId: session.appointmentId, from });
    NavigationService.navigateNested(InitialReceptionRoutes.Main, InitialReceptionRoutes.Reception, session);
  }

  return (
    <Animated.View style={[styles.bubble, { opacity }]} testID={testID}>
      <View style={[styles.pointer, isInWidget ? styles.atRight : styles.atLeft]} />
      <Text.Body2 weight="600" color={WidgetColors.Slate}>
        {username ? t('TITLE', { username }) : t('TITLE_WITHOUT_NAME')}
      </Text.Body2>
      <Text.Body2 color={WidgetColors.Slate} style={styles.body}>
        {t('SUBTITLE')}
      </Text.Body2>
      <CTAButton
        text={t('BUTTON')}
        variant={isInWidget ? 'secondary' : 'primary'}
        borderless={isInWidget}
        style={isInWidget ? styles.link : styles.button}
        textStyle={styles.label}
        onPress={openQuestions}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignItems: 'flex-start',
    marginBottom: unit(2),
    padding: unit(2),
    borderRadius: unit(1),
    backgroundColor: WidgetColors.Bubble,
  },
  pointer: {
    position: 'absolute',
    top: -unit(1),
    borderLeftWidth: unit(2.5),
    borderRightWidth: unit(2.5),
    borderBottomWidth: unit(2.5),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: WidgetColors.Bubble,
  },
  atLeft: { left: unit(2) },
  atRight: { right: unit(2) },
  body: { marginTop: unit(1) },
  link: { marginTop: unit(1), paddingHorizontal: 0, backgroundColor: 'transparent' },
  button: { marginTop: unit(3) },
  label: { fontSize: 14 },
});
