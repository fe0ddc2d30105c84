import { SearchProfessionalsAT } from 'app/analytics/trackers/SearchProfessionalsAT';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { FeaturedProfessionalBadge } from 'app/components/professional/badges/FeaturedProfessionalBadge';
import { displayedFeatures } from 'app/components/professional/badges/normalizeFeaturedProfessional';
import { ProfessionalOverview } from 'app/components/professional/ProfessionalOverview';
import { SearchResultScreenTestIDs } from 'app/components/professional/SearchTestIDs';
import { getYouTubeVideoId } from 'app/components/web-page/getYouTubeVideoId';
import { VideoSitePlayer } from 'app/components/web-page/VideoSitePlayer';
import { TouchSurface } from 'app/components/widgets/frame/TouchSurface';
import { searchCardTrackingPayload } from 'app/screens/search/state/searchEvents';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useSmallScreen } from 'mobile-ui/responsive/useSmallScreen';
import { StyleSheet, View } from 'react-native';
import { CardSlots } from './CardSlots';
import { CardHeart } from './cardParts';
import { goToProfessional } from './goToProfessional';
import type { ICardProps } from './ICardProps';

const testID = SearchResultScreenTestIDs.ProfessionalCard;

/** The result card of the experiment's variant "new". Everybody else gets `DeprecatedCard`. */
export function Card(card: ICardProps) {
  const { data, searchPosition, trackerParams } = card;
  const { show } = useActionAlert();
  const isSmallScreen = useSmallScreen();
  const who = { professionalId: data.id };
  const badges = displayedFeatures(data.featuredProfessional).filter(([name]) => name !== 'new');

  function showVideo() {
    SearchProfessionalsAT.professionalVideoPresentationClick(who);
    const videoId = getYouTubeVideoId(data.videoUrl);
    if (!videoId) return;
    const [width, height] = isSmallScreen ? [260, 180] : [320, 240];
    show({
      showYellowDots: false,
      scrollViewStyles: styles.videoArea,
      middleComponent: (
        <VideoSitePlayer
          videoId={videoId}
          width={width}
          height={height}
          borderRadius={unit(1)}
          androidLayerType="hardware"
          onChangeState={(interaction) => SearchProfessionalsAT.professionalVideoPlayer(who, { interaction })}
        />
      ),
    });
  }

  const trackingBookRightNow = () =>
    SearchProfessionalsAT.professionalScheduleRightNowBtnClick(
      searchCardTrackingPayload(data, searchPosition, trackerParams),
    );

  return (
    <View style={styles.frame} testID={testID}>
      {badges.map(([name, feature]) => (
        <FeaturedProfessionalBadge
          key={name}
          data={{ [name]: feature }}
          professionalId={data.id}
          style={styles.badge}
          testID={`${testID}-badge-${name}`}
        />
      ))}
      <View style={styles.card}>
        <TouchSurface activeOpacity={0.8} onPress={() => goToProfessional(card)} style={styles.body}>
          <ProfessionalOverview
            professional={data}
            heart={<CardHeart card={card} testID={`${testID}-favorite-professional`} />}
            onNamePress={() => goToProfessional(card)}
            onPhotoPress={() => SearchProfessionalsAT.professionalImageClick(who)}
            onVideoPress={showVideo}
            testID={testID}
          />
        </TouchSurface>
        <CardSlots
          card={card}
          trackingBookRightNow={trackingBookRightNow}
          style={styles.slots}
          testID={`${testID}-slots`}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: unit(2), paddingBottom: unit(2) },
  // Each badge tucks under the next one, and the last under the card.
  badge: {
    height: 68,
    paddingBottom: unit(1),
    marginBottom: -unit(1),
    borderTopLeftRadius: unit(1),
    borderTopRightRadius: unit(1),
  },
  card: { padding: unit(2), borderRadius: unit(1), backgroundColor: Color.White },
  body: { paddingBottom: unit(2), borderBottomWidth: 1, borderColor: Color.Grays[400] },
  slots: { marginHorizontal: 0 },
  videoArea: { paddingHorizontal: 0, paddingTop: unit(3) },
});
