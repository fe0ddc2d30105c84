import { os } from 'app/platform/os';
import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';

export interface IProgressTrackOptions {
  hasNavRightButton?: boolean;
  /** The room to leave for the bar's buttons, in place of the usual. */
  indicatorPadding?: number;
}

/** The width of the track of `NavBarProgress`, and so of its fill at 100 %. */
export function useProgressTrackWidth({ hasNavRightButton, indicatorPadding }: IProgressTrackOptions = {}): number {
  const { width } = useScreenDimensions();
  const roomForTwoButtons = unit(os.name === 'ios' ? 17 : 14);
  return width - (indicatorPadding || (hasNavRightButton ? roomForTwoButtons : unit(12)));
}
