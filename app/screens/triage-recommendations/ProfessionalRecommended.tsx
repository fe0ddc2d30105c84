import { useNavigation } from '@react-navigation/native';
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { TriageRecommendsATs } from 'app/analytics/trackers/TriageRecommendsATs';
import { AccordionBackground } from 'app/components/collapse/AccordionBackground';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { EmptyStateResultList } from 'app/components/professional/EmptyStateResultList';
import { CarrouselProfessional } from 'app/components/professional/recommended/CarrouselProfessional';
import type { ProfessionalCardPress } from 'app/components/professional/recommended/ProfessionalCard';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN } from 'app/navigation/routes/professional-profile';
import { SearchProfessionalsRoutes } from 'app/navigation/routes/search';
import { Image } from 'app/platform/Image';
import { useModalShowRules } from 'app/screens/welcome/onboarding/useModalShowRules';
import { accountSearchIsBlockedSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { TextButton } from 'mobile-ui/buttons/TextButton';
import { Color } from 'mobile-ui/colors/Color';
import { useToastsBelow } from 'mobile-ui/corvel/toast/useToastsBelow';
import { unit } from 'mobile-ui/grid/unit';
import { NavButton } from 'mobile-ui/nav-bar/NavButton';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppointmentSession } from './AppointmentSession';
import picture from './assets/lumo_recommended.svg';
import { GenderSelect } from './GenderSelect';
import { useProfessionalRecommends } from './useProfessionalRecommends';

const trackers = TriageRecommendsATs.professional;
const STATUS_BAR = { barStyle: 'light-content' } as const;

/** The last page of the triage: a few professionals for what the bot has found out. */
export function ProfessionalRecommended() {
  const t = useTranslation('TRIAGE.PROFESSIONAL_RECOMMENDATION');
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const onBandLayout = useToastsBelow();
  const { professionals, loading, error, date, gender, onChangeGender, tryGetRecommendations } =
    useProfessionalRecommends();

  const { searchIsBlocked, searchBlockType } = useAppSelector(accountSearchIsBlockedSelector);

  const { setIsShowModal } = useModalShowRules();
  const endTriageReminder = useEffectEvent(() => setIsShowModal(false));
  useEffect(() => {
    endTriageReminder();
  }, []);

  /** Closes this screen, and the one beneath that led into the triage. */
  function close() {
    if (!navigation.isFocused()) return;
    trackers.close();
    NavigationService.pop();
    if (navigation.canGoBack()) NavigationService.goBack();
  }

  function openProfile({ professional: { id, isOnline, slug }, priceToShow, position }: ProfessionalCardPress) {
    trackers.click({ professionalId: id, isOnline, price: priceToShow, position: position + 1 });
    const params = { slug, date: date.toISOString(), from: FROM_TYPE.TriageProfessionRecommend };
    NavigationService.navigateNested(PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN, params);
  }

  function seeAll() {
    trackers.seenMoreProfessional();
    NavigationService.navigate(SearchProfessionalsRoutes.Root);
  }

  return (
    <ContentWrapper backgroundColor={Color.White} useSafeArea={false} statusBar={STATUS_BAR}>
      <AccordionBackground />
      <View
        onLayout={onBandLayout}
        style={[styles.closeBand, { height: insets.top + unit(6), paddingTop: insets.top }]}
      >
        <NavButton.Close size={24} onPress={close} />
      </View>
      <ContentWrapper useSafeArea={false} disableStatusBar error={Boolean(error)} retry={tryGetRecommendations}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <View style={[styles.page, { paddingBottom: insets.bottom }]}>
            {searchIsBlocked ? (
              <EmptyStateResultList searchBlockType={searchBlockType} from={FROM_TYPE.TriageProfessionRecommend} />
            ) : (
              <>
                <View style={styles.header}>
                  <Text.Headline1 role="heading" height={36} color={Color.White}>
                    {t('HEADER_SUBTITLE')}
                  </Text.Headline1>
                  <GenderSelect value={gender} onPress={onChangeGender} />
                </View>
                <View>
                  <View style={styles.band} />
                  <CarrouselProfessional
                    professionals={professionals}
                    loading={loading}
                    onProfessionalPress={openProfile}
                  />
                </View>
                <TextButton
                  text={t('SEEN_ALL_PROFESSIONALS')}
                  disabled={loading}
                  onPress={seeAll}
                  style={styles.centered}
                />
              </>
            )}
            <AppointmentSession />
            <Image source={picture} resizeMode="contain" style={[styles.picture, styles.centered]} />
          </View>
        </ScrollView>
      </ContentWrapper>
    </ContentWrapper>
  );
}

const styles = StyleSheet.create({
  closeBand: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: unit(0.5),
    backgroundColor: Color.Primary,
  },
  page: { backgroundColor: Color.White },
  header: { alignItems: 'flex-start', gap: unit(2), paddingHorizontal: unit(2.5), backgroundColor: Color.Primary },
  band: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: unit(14),
    borderBottomLeftRadius: unit(3),
    borderBottomRightRadius: unit(3),
    backgroundColor: Color.Primary,
  },
  centered: { alignSelf: 'center' },
  picture: { width: 280, height: 260 },
});
