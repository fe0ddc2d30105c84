import { useState } from 'react';
import type { ISheetProps } from './ISheetProps';
import { SheetView } from './SheetView';

/**
 * The one bottom sheet behind every alert sheet, picker and tray. It stays in its place in the React tree,
 * so its content sees the surrounding contexts. It keeps clear of the keyboard and the bottom inset by itself.
 * When another screen opens over its own, it asks to close.
 */
export function Sheet(props: ISheetProps) {
  const [isUp, setIsUp] = useState(props.visible);
  if (props.visible && !isUp) setIsUp(true);
  if (!isUp && !props.inline) return null;
  return <SheetView {...props} isUp={isUp} onDown={() => setIsUp(false)} />;
}
