import { Image as BrowserImage, type ImageStyle, type StyleProp } from 'react-native';

/** An imported picture file (SVG too) or an address. */
export type ImageSource = number | { uri: string };

export interface IImageProps {
  source: ImageSource;
  /** Must give the picture its size: on phones it has none of its own. */
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  tintColor?: string;
  /** Without a label the picture is decoration, and screen readers skip it. */
  accessibilityLabel?: string;
  testID?: string;
  onLoad?: () => void;
  onError?: () => void;
  onLoadEnd?: () => void;
  /** Shown until the picture has loaded. */
  defaultSource?: ImageSource;
}

// A file's own measures would otherwise hold here, unlike on phones, and defeat `aspectRatio`.
const NO_OWN_SIZE = { width: 'auto', height: 'auto' } as const;

export function Image({ style, resizeMode = 'cover', ...props }: IImageProps) {
  return <BrowserImage {...props} style={[NO_OWN_SIZE, style]} resizeMode={resizeMode} />;
}
