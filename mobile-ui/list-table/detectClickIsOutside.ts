import { LoggerService } from 'app/config/logging/LoggerService';
import type { View } from 'react-native';
import type { ITouchStart } from './PressOutSideContext';

/** A mounted view is a node of a tree, on phones as in the browser; React Native's types do not say so yet. */
type ViewNode = View & { contains?(node: unknown): boolean };

export function detectClickIsOutside({ target }: ITouchStart, view: ViewNode | null): boolean {
  const isOutside = !view?.contains?.(target);
  LoggerService.debug('detectClickIsOutside', { isOutside });
  return isOutside;
}
