import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';

/** The width of the ready-made loading layouts. */
export function useContentWidth(fullWidth?: boolean): number {
  const { width } = useScreenDimensions();
  return fullWidth ? width : width - unit(5);
}
