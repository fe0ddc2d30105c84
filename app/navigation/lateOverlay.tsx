import { type LatePart, loadedLatePart, whenLatePartArrives } from 'app/platform/latePart';
import { type ComponentType, useEffect, useState } from 'react';

/**
 * A component of the late part that nobody waits for: it draws nothing until that part has come, and does not hurry it.
 * Call this once, at the top of a file: `lateOverlay((modules) => modules.appPrompts().AppPrompts)`.
 */
export function lateOverlay<Props extends object>(
  pick: (modules: LatePart['modules']) => ComponentType<Props>,
): ComponentType<Props> {
  function find() {
    const latePart = loadedLatePart();
    return latePart && pick(latePart.modules);
  }

  return function LateOverlay(props: Props) {
    const [Overlay, setOverlay] = useState(find);
    useEffect(() => {
      if (!Overlay) whenLatePartArrives().then(() => setOverlay(find));
    }, [Overlay]);
    return Overlay ? <Overlay {...props} /> : null;
  };
}
