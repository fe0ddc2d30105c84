import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { LibraryBookmarkAT } from 'app/analytics/trackers/LibraryBookmarkAT';
import { MatchmakingAT } from 'app/analytics/trackers/MatchmakingAT';
import { ProfessionalDetailsAT } from 'app/analytics/trackers/ProfessionalDetailsAT';
import { SearchProfessionalsAT } from 'app/analytics/trackers/SearchProfessionalsAT';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { PROFESSIONAL_BOOKMARK } from 'app/navigation/routes/library';
import { MatchmakingRoutes } from 'app/navigation/routes/matchmaking';
import { PROFESSIONAL_DETAILS_SCREEN } from 'app/navigation/routes/professional-profile';
import type { Identifier } from 'app/services/Identifier';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { HeartFillIcon } from 'mobile-ui/nav-bar/HeartFillIcon';
import { HeartIcon } from 'mobile-ui/nav-bar/HeartIcon';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Animated, Easing, StyleSheet, View } from 'react-native';

export interface IFavoriteProfessionalProps {
  /** The route of the screen that shows the heart. It picks the events that a press sends. */
  origin?: string;
  isFavorite?: boolean;
  toggle: () => unknown;
  isLocked?: boolean;
  professionalId: Identifier;
  trackerParams?: EventParams;
  /** `false` draws only the outline. */
  animated?: boolean;
  testID?: string;
}

const HEART_ANIMATION_DURATION = 500;
const HIT_SLOP_BASE = 10;
const SIZE = 24;
const HEART_COLOR = Color.Majorelle[600];
const POP_IN = Easing.in(Easing.elastic(1));
const SHRINK = Easing.out(Easing.exp);

/** The heart of a professional. It shows the state that it is given: bookmarking is up to `toggle`. */
export function FavoriteProfessional({
  origin,
  isFavorite = false,
  toggle,
  isLocked,
  professionalId,
  trackerParams,
  animated = true,
  testID = 'FavoriteProfessional',
}: IFavoriteProfessionalProps) {
  function onPress() {
    if (isLocked) return;
    const trackers = trackersOf(origin);
    const track = isFavorite ? trackers.unbookmarkProfessional : trackers.bookmarkProfessional;
    track({ professionalId, ...trackerParams });
    try {
      toggle();
    } catch (error) {
      LoggerService.error(error, { scope: 'FavoriteProfessional', professionalId });
    }
  }

  return (
    <View testID={testID} style={styles.heart}>
      <Touchable
        testID={`${testID}-heart-touchable`}
        accessibilityLabel={I18n.t(isFavorite ? 'BOOKMARKS.PROFESSIONAL.REMOVE' : 'BOOKMARKS.PROFESSIONAL.ADD')}
        activeOpacity={1}
        hitSlop={HIT_SLOP_BASE}
        onPress={onPress}
      >
        <HeartIcon width={SIZE} color={HEART_COLOR} />
      </Touchable>
      {animated && <Filling isFavorite={isFavorite} />}
    </View>
  );
}

function Filling({ isFavorite }: { isFavorite: boolean }) {
  const easing = isFavorite ? POP_IN : SHRINK;
  const scale = useTransitionTo(isFavorite ? 1 : 0, { from: 0, duration: HEART_ANIMATION_DURATION, easing });
  return (
    <Animated.View style={[styles.filling, { transform: [{ scale }] }]}>
      <HeartFillIcon width={SIZE} color={HEART_COLOR} />
    </Animated.View>
  );
}

function trackersOf(origin?: string) {
  switch (origin) {
    case PROFESSIONAL_BOOKMARK:
      return LibraryBookmarkAT;
    case PROFESSIONAL_DETAILS_SCREEN:
      return ProfessionalDetailsAT;
    case MatchmakingRoutes.MatchResults:
      return MatchmakingAT;
    default:
      return SearchProfessionalsAT;
  }
}

const styles = StyleSheet.create({
  heart: { width: SIZE, height: SIZE },
  filling: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
