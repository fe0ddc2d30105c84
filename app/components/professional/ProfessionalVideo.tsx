import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { ProfessionalDetailsAT } from 'app/analytics/trackers/ProfessionalDetailsAT';
import { getYouTubeVideoId } from 'app/components/web-page/getYouTubeVideoId';
import { VideoSitePlayer } from 'app/components/web-page/VideoSitePlayer';
import { os } from 'app/platform/os';
import type { Professional } from 'app/services/professionals/Professional';
import { unit } from 'mobile-ui/grid/unit';
import { useIsLandscape } from 'mobile-ui/responsive/useIsLandscape';
import { useIsPhone } from 'mobile-ui/responsive/useIsPhone';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { useSmallScreen } from 'mobile-ui/responsive/useSmallScreen';
import { StyleSheet, View } from 'react-native';

const HEIGHTS = {
  smallPhone: { ios: 160, android: 210 },
  phone: { ios: 220, android: 210 },
  tablet: { ios: 400, android: 435 },
  turnedTablet: { ios: 400, android: 270 },
};

interface IProfessionalVideoProps {
  professional: Pick<Professional, 'id' | 'videoUrl'>;
  trackerParams?: EventParams;
  /** While false, only the player's place is there: the video site's page takes more data than a whole profile. */
  mayLoad?: boolean;
  testID?: string;
}

/** The video in which a professional presents themselves. Nothing for an address of another site. */
export function ProfessionalVideo({
  professional,
  trackerParams,
  mayLoad = true,
  testID = 'ProfessionalVideo',
}: IProfessionalVideoProps) {
  const { width } = useScreenDimensions();
  const height = usePlayerHeight();
  const videoId = getYouTubeVideoId(professional.videoUrl);
  if (!videoId) return null;

  return (
    <View style={styles.container} testID={testID}>
      {mayLoad ? (
        <VideoSitePlayer
          videoId={videoId}
          width={width - unit(4)}
          height={height}
          borderRadius={unit(1)}
          onChangeState={(interaction) =>
            ProfessionalDetailsAT.videoPlayer({ professionalId: professional.id, ...trackerParams }, { interaction })
          }
        />
      ) : (
        <View style={{ height }} />
      )}
    </View>
  );
}

function usePlayerHeight(): number {
  const phone = useSmallScreen() ? HEIGHTS.smallPhone : HEIGHTS.phone;
  const tablet = useIsLandscape() ? HEIGHTS.turnedTablet : HEIGHTS.tablet;
  return (useIsPhone() ? phone : tablet)[os.name];
}

const styles = StyleSheet.create({ container: { marginTop: unit(1), alignItems: 'center' } });
