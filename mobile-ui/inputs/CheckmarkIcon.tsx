import { type IImageProps, Image } from 'app/platform/Image';
import { StyleSheet } from 'react-native';
import checkmark from './assets/checkmark.svg';

export function CheckmarkIcon({ style, ...imageProps }: Omit<IImageProps, 'source'>) {
  return <Image {...imageProps} source={checkmark} resizeMode="contain" style={[styles.mark, style]} />;
}

const styles = StyleSheet.create({ mark: { width: 14, height: 10 } });
