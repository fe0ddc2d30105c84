import { type ReactNode, useState } from 'react';
import { AccessoryContext } from './AccessoryContext';

export function KeyboardNavigationAccessoryProvider({ children }: { children?: ReactNode }) {
  const [id, setId] = useState<string>();
  return <AccessoryContext value={[id, setId]}>{children}</AccessoryContext>;
}
