import defaultPicture from 'app/components/widgets/assets/bg-avatar-appointment.svg';
import { Image } from 'app/platform/Image';
import { unit } from 'mobile-ui/grid/unit';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/** A remote picture in a circle. A silhouette stands in for one that is missing or does not load. */
export function RoundPicture({ picture, testID }: { picture?: string | null; testID?: string }) {
  const [brokenPicture, setBrokenPicture] = useState<string | null>();
  return (
    <Image
      source={picture && picture !== brokenPicture ? { uri: picture } : defaultPicture}
      style={styles.picture}
      testID={testID}
      onError={() => setBrokenPicture(picture)}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: unit(6), height: unit(6), borderRadius: unit(3) } });
