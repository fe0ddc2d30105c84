import { lateOverlay } from 'app/navigation/lateOverlay';
import { cover } from 'app/utils/cover';
import { coveredLayerProps } from 'mobile-ui/nav-bar/coveredLayerProps';
import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoConferenceContext } from './VideoConferenceContext';

const VideoConferenceLayer = lateOverlay((late) => late.videoConference().VideoConferenceLayer);

/** Shows a session's call, and the cover while it starts, above the whole app. */
export function VideoConferenceProvider({ children }: { children: ReactNode }) {
  const isCovered = useSyncExternalStore(cover.subscribe, cover.isUp);
  return (
    <VideoConferenceContext value>
      <View collapsable={false} style={styles.beneath} {...(isCovered && coveredLayerProps)}>
        {children}
      </View>
      <VideoConferenceLayer />
    </VideoConferenceContext>
  );
}

const styles = StyleSheet.create({ beneath: { flex: 1 } });
