import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { I18n } from 'app/config/translations/I18n';
import type { FeaturedProfessional } from 'app/services/professionals/FeaturedProfessional';
import { Color } from 'mobile-ui/colors/Color';
import { ProfessionalColors } from 'mobile-ui/colors/ProfessionalColors';
import { unit } from 'mobile-ui/grid/unit';
import type { ComponentType } from 'react';
import { CourtesySessionBadgeIcon, PopularBadgeIcon } from './badgeIcons';

const BadgeTypes = { POPULAR: 'POPULAR', COURTESY_SESSION: 'COURTESY_SESSION' } as const;

interface FeaturedBadge {
  type: keyof typeof BadgeTypes;
  icon: ComponentType;
  copies: { title: string; subtitle: string };
  trackerPayload: EventParams;
  style: { backgroundColor: string; color: string; paddingRight?: number };
}

/** The badge for the first entry of `data`. Only "popular" and "courtesySession" have one. */
export function normalizeFeaturedProfessional(data: FeaturedProfessional): FeaturedBadge | undefined {
  const [name, feature] = Object.entries(data)[0] ?? [];
  if (name === 'popular') {
    return {
      type: BadgeTypes.POPULAR,
      icon: PopularBadgeIcon,
      copies: {
        title: I18n.t('PROFESSIONAL.BADGE_FEATURED.POPULAR.TITLE'),
        subtitle: I18n.t('PROFESSIONAL.BADGE_FEATURED.POPULAR.SUBTITLE', {
          count: feature?.remainingAvailability ?? 0,
        }),
      },
      trackerPayload: { availability: feature?.remainingAvailability, featuredProfessional: feature?.displayBadge },
      style: { backgroundColor: ProfessionalColors.popular, color: Color.White },
    };
  }
  if (name === 'courtesySession') {
    return {
      type: BadgeTypes.COURTESY_SESSION,
      icon: CourtesySessionBadgeIcon,
      copies: {
        title: I18n.t('PROFESSIONAL.BADGE_FEATURED.COURTESY_SESSION.TITLE'),
        subtitle: I18n.t('PROFESSIONAL.BADGE_FEATURED.COURTESY_SESSION.SUBTITLE'),
      },
      trackerPayload: { courtesySession: feature?.displayBadge, voucherId: feature?.voucherId },
      style: { ...ProfessionalColors.courtesy, paddingRight: unit(2.5) },
    };
  }
  return undefined;
}

/** The entries that are to be shown, in the server's order. */
export function displayedFeatures(featured: FeaturedProfessional = {}) {
  return Object.entries(featured).filter(([, feature]) => feature?.displayBadge);
}
