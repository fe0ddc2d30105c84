import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import { useTranslation } from 'app/config/translations/useTranslation';
import { LandingHeader } from 'app/screens/content/landing/LandingHeader';
import { Color } from 'mobile-ui/colors/Color';
import { ContentColors } from 'mobile-ui/colors/ContentColors';
import { ReadMore } from 'mobile-ui/read-more/ReadMore';

/** The header of a journey. When its description unfolds, the header and the cover grow with it. */
export function JourneyHeader({ journeyId, description }: { journeyId: number; description?: string }) {
  const t = useTranslation('JOURNEY');

  function trackToggle(isExpanded: boolean) {
    const name = isExpanded ? 'journey_description_show_more' : 'journey_description_show_less';
    EventsAnalytics.trackEvent(name, { contentId: journeyId });
  }

  return (
    <LandingHeader showTrophy>
      {description ? (
        <ReadMore
          numberOfLines={4}
          moreLabel={t('VIEW_MORE')}
          lessLabel={t('VIEW_LESS')}
          textProps={{ height: 22, color: Color.White }}
          linkColor={ContentColors.Gold}
          onToggle={trackToggle}
        >
          {description}
        </ReadMore>
      ) : null}
    </LandingHeader>
  );
}
