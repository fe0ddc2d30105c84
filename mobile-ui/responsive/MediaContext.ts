import type { IDeviceOrientation, IScreenSizes } from 'mobile-ui/types';
import { createContext } from 'react';

export interface IMedia {
  screenSize: IScreenSizes;
  orientation: IDeviceOrientation;
}

/** Without a provider: the usual phone, held upright. */
export const MediaContext = createContext<IMedia>({ screenSize: 'large', orientation: 'portrait' });
