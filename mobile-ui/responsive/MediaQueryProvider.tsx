import type { IDeviceOrientation, IResponsiveScreenBreaks, IScreenSizes } from 'mobile-ui/types';
import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { Dimensions, PixelRatio } from 'react-native';
import { defaultResponsiveBreaks } from './defaultResponsiveBreaks';
import { MediaContext } from './MediaContext';

interface IMediaQueryProviderProps {
  responsiveBreaks?: IResponsiveScreenBreaks;
  children?: ReactNode;
}

export function MediaQueryProvider({ responsiveBreaks = defaultResponsiveBreaks, children }: IMediaQueryProviderProps) {
  // Turning the phone does not make it a larger one.
  const [screenSize] = useState(() => readScreenSize(responsiveBreaks));
  const orientation = useSyncExternalStore(onDimensionsChange, readOrientation);
  return <MediaContext value={{ screenSize, orientation }}>{children}</MediaContext>;
}

function readScreenSize(breaks: IResponsiveScreenBreaks): IScreenSizes {
  const pixels = PixelRatio.getPixelSizeForLayoutSize(Dimensions.get('screen').width);
  if (pixels >= breaks.large) return 'large';
  return pixels >= breaks.medium ? 'medium' : 'small';
}

function onDimensionsChange(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}

function readOrientation(): IDeviceOrientation {
  const { width, height } = Dimensions.get('screen');
  return height >= width ? 'portrait' : 'landscape';
}
