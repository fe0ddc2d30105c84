import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';

interface IMoodIconProps {
  uri: string;
  size: number;
  testID?: string;
}

/** The picture of an emotion or of a group of reasons, on a transparent ground. */
export function MoodIcon({ uri, size, testID }: IMoodIconProps) {
  return (
    <VelmoriImage
      source={{ uri }}
      resizeMode="contain"
      backgroundColor="transparent"
      style={{ width: size, height: size }}
      testID={testID}
    />
  );
}
