import { Dimensions } from 'react-native';
import type { IMeasure } from './useMeasurement';

export type Placement = 'bottom' | 'top' | 'left' | 'right';
type Position = { top?: number; left?: number };

const MIN_SPACE_FROM_BORDER = 16;
/** The side of the arrow's square, and the gap between anchor and box. */
const ARROW_SIZE = 10;

/** The box's place in the window and the arrow's place in the box. */
export function calculatePosition(
  placement: Placement,
  anchor?: Omit<IMeasure, 'x' | 'y'>,
  box?: Pick<IMeasure, 'width' | 'height'>,
): [box: Position, arrow: Position] {
  if (!anchor || !box) return [{ top: 0, left: 0 }, {}];

  const window = Dimensions.get('window');
  const centerX = anchor.pageX + anchor.width / 2;
  const left = centeredWithin(window.width, centerX, box.width);
  const top = centeredWithin(window.height, anchor.pageY + anchor.height / 2, box.height);
  const arrowAt = (y: number, x: number) => ({ top: y - ARROW_SIZE / 2, left: x - ARROW_SIZE / 2 });

  switch (placement) {
    case 'bottom':
      return [{ top: anchor.pageY + anchor.height + ARROW_SIZE, left }, arrowAt(0, centerX - left)];
    case 'top':
      return [{ top: anchor.pageY - box.height - ARROW_SIZE, left }, arrowAt(box.height, centerX - left)];
    case 'left':
      return [{ top, left: anchor.pageX - box.width - ARROW_SIZE }, arrowAt(box.height / 2, box.width)];
    case 'right':
      return [{ top, left: anchor.pageX + anchor.width + ARROW_SIZE }, arrowAt(box.height / 2, 0)];
    default:
      return [{}, {}];
  }
}

function centeredWithin(room: number, center: number, size: number) {
  return Math.max(MIN_SPACE_FROM_BORDER, Math.min(center - size / 2, room - size - MIN_SPACE_FROM_BORDER));
}
