import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { EmptyStateResultList } from 'app/components/professional/EmptyStateResultList';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN } from 'app/navigation/routes/professional-profile';
import { SearchProfessionalsRoutes } from 'app/navigation/routes/search';
import type { ExerciseResult } from 'app/services/content/ExerciseCategoryApi';
import { accountSearchIsBlockedSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { LinearGradient } from 'expo-linear-gradient';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { COLOR_SWATCH_4 } from 'mobile-ui/legacy/legacyPalette';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContentFrameButton, FillButtonStyle, TransparentButtonStyle } from './ContentFrameButton';
import { ProfessionalStrip } from './ProfessionalStrip';

const CIRCLE_DIAMETER = 2 * Dimensions.get('screen').height;
const BELOW_TEXTS = 165;
const RIM = unit(1.5);
const INK = Color.Text.PhthaloGreen;
const from = FROM_TYPE.ExerciseProfessionRecommend;

/**
 * A test's result, if there is one, on a green half-disc, above the professionals who could help. Users whose plan
 * closes the search see no professionals.
 */
export function ProfessionalRecommendationsFrame({
  title,
  subTitle,
  bodyText,
  professionals = [],
}: Partial<ExerciseResult>) {
  const t = useTranslation('PROFESSIONAL.RECOMMENDATION_FRAME');
  const insets = useSafeAreaInsets();
  const [{ height: textsHeight }, onTextsLayout] = useOnLayout();
  const [currentPage, setCurrentPage] = useState(1);
  const hasTexts = Boolean(title || subTitle || bodyText);
  const topBackground = textsHeight === undefined ? 0 : insets.top + textsHeight + BELOW_TEXTS;
  const shown = professionals[currentPage - 1];
  const { searchIsBlocked, searchBlockType } = useAppSelector(accountSearchIsBlockedSelector);

  function goToDetails() {
    const params = { slug: shown?.slug, from };
    NavigationService.navigateNested(PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN, params);
  }

  function goToSearchProfessionals() {
    NavigationService.navigateNested(SearchProfessionalsRoutes.Root, SearchProfessionalsRoutes.Search, { from });
  }

  if (searchIsBlocked && !hasTexts) {
    return (
      <ScrollView style={styles.screen} contentContainerStyle={{ paddingTop: insets.top + unit(8) }}>
        <EmptyStateResultList searchBlockType={searchBlockType} from={from} />
      </ScrollView>
    );
  }
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + unit(2) }]}>
      <View style={[styles.disc, styles.rim, { top: topBackground + RIM - CIRCLE_DIAMETER }]} />
      <LinearGradient
        colors={COLOR_SWATCH_4.GRADIENT}
        style={[styles.disc, { top: topBackground - CIRCLE_DIAMETER }]}
      />

      <View style={[styles.texts, { marginTop: insets.top + (hasTexts ? 80 : 40) }]} onLayout={onTextsLayout}>
        {title ? (
          <Text.Headline2 role="heading" align="center" color={INK}>
            {title}
          </Text.Headline2>
        ) : null}
        {subTitle ? (
          <Text.Subtitle3 align="center" color={INK}>
            {subTitle}
          </Text.Subtitle3>
        ) : null}
        {bodyText ? (
          <Text.Body2 height={20} align="center" color={INK}>
            {bodyText}
          </Text.Body2>
        ) : null}
        {hasTexts && !searchIsBlocked && <View testID="recommendations-separator" style={styles.separator} />}
        {!searchIsBlocked && (
          <Text.Headline4 role="heading" align="center" color={INK}>
            {t('RECOMMENDED')}
          </Text.Headline4>
        )}
      </View>

      {!searchIsBlocked && (
        <>
          <ProfessionalStrip professionals={professionals} currentPage={currentPage} onPageChange={setCurrentPage} />
          <View style={styles.buttons}>
            <ContentFrameButton
              title={t('DETAILS_BUTTON')}
              styles={FillButtonStyle}
              disabled={!shown}
              onPress={goToDetails}
            />
            <ContentFrameButton
              title={t('ALL_BUTTON')}
              styles={TransparentButtonStyle}
              onPress={goToSearchProfessionals}
            />
          </View>
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.White },
  page: { flexGrow: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: CIRCLE_DIAMETER / 2,
    height: CIRCLE_DIAMETER,
    borderBottomLeftRadius: CIRCLE_DIAMETER / 4,
    borderBottomRightRadius: CIRCLE_DIAMETER / 4,
  },
  rim: { backgroundColor: COLOR_SWATCH_4.ACCENT },
  texts: { gap: unit(1), paddingHorizontal: unit(3) },
  separator: { alignSelf: 'center', width: unit(8), height: 1, marginVertical: unit(1), backgroundColor: INK },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: unit(1), paddingTop: unit(2), paddingHorizontal: unit(2) },
});
