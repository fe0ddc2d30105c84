import { useContext } from 'react';
import { AccessoryContext, type ActiveAccessory } from './AccessoryContext';

export function useKeyboardNavigationAccessoryContext(): ActiveAccessory {
  return useContext(AccessoryContext);
}
