import { useContext } from 'react';
import { type IMedia, MediaContext } from './MediaContext';

export function useMediaContext(): IMedia {
  return useContext(MediaContext);
}
