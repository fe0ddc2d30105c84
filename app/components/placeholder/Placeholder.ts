import { PlaceholderCircle } from './PlaceholderCircle';
import { PlaceholderContainer } from './PlaceholderContainer';
import { PlaceholderLine } from './PlaceholderLine';
import { PlaceholderSquare } from './PlaceholderSquare';

/** Skeleton shapes, to be arranged inside a `Container` in the form of the content to come. */
export const Placeholder = {
  Container: PlaceholderContainer,
  Line: PlaceholderLine,
  Square: PlaceholderSquare,
  Circle: PlaceholderCircle,
};
