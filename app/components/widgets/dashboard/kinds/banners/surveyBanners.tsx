import { DashboardSurveyBannerAT } from 'app/analytics/trackers/DashboardSurveyBannerAT';
import report from 'app/assets/images/clipboard.svg';
import type { IWidgetProps } from 'app/components/widgets/dashboard/IWidgetProps';
import calendar from 'app/components/widgets/dashboard/kinds/assets/calendar-plus.svg';
import { trackingPayloadOf } from 'app/components/widgets/dashboard/trackingPayloadOf';
import { useCardLink } from 'app/components/widgets/dashboard/useCardLink';
import { useFocusView } from 'app/components/widgets/dashboard/useFocusView';
import { useShownView } from 'app/components/widgets/dashboard/useShownView';
import { BESIDE_PICTURE } from 'app/components/widgets/frame/CardPicture';
import { WidgetSectionCard } from 'app/components/widgets/frame/WidgetSectionCard';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image, type ImageSource } from 'app/platform/Image';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

const BADGE_SIZE = 56;

export function FeedbackBannerWidget(props: IWidgetProps) {
  useFocusView(DashboardSurveyBannerAT.view, trackingPayloadOf(props, { orSlug: true }));
  return <SurveyBanner {...props} texts="FEEDBACK_BANNER" colors={WidgetColors.FeedbackBanner} picture={report} />;
}

export function RecurringScheduleWidget(props: IWidgetProps) {
  useShownView(DashboardSurveyBannerAT.view, trackingPayloadOf(props, { orSlug: true }));
  return (
    <SurveyBanner {...props} texts="RECURRING_SCHEDULE" colors={WidgetColors.RecurringBanner} picture={calendar} />
  );
}

interface ISurveyBannerProps extends IWidgetProps {
  texts: 'FEEDBACK_BANNER' | 'RECURRING_SCHEDULE';
  colors: Record<'card' | 'text' | 'band' | 'badge', string>;
  picture: ImageSource;
}

function SurveyBanner({ texts, colors, picture, ...widget }: ISurveyBannerProps) {
  const t = useTranslation('DASHBOARD.WIDGETS');
  const open = useCardLink(widget.action, trackingPayloadOf(widget, { orSlug: true }));
  return (
    <WidgetSectionCard
      {...BESIDE_PICTURE}
      backgroundColor={colors.card}
      textColor={colors.text}
      linkTitle={widget.title || t(`${texts}.LINK_TITLE`)}
      subTitle={widget.description || t(`${texts}.DESCRIPTION`)}
      rightColumn={
        <View style={[styles.band, { backgroundColor: colors.band }]}>
          <View style={[styles.badge, { backgroundColor: colors.badge }]}>
            <Image source={picture} style={styles.picture} />
          </View>
        </View>
      }
      onPress={open}
      boxStyle={widget.boxStyle}
      testID={widget.testID}
    />
  );
}

const styles = StyleSheet.create({
  band: {
    flex: 1,
    width: unit(12),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: unit(8),
    borderBottomLeftRadius: unit(8),
  },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
  },
  picture: { width: unit(4.5), height: unit(4.5) },
});
