import { type LatePart, loadedLatePart, whenLatePartArrives } from 'app/platform/latePart';
import { type ComponentType, useEffect, useState } from 'react';

type PickOverlay<Props> = (modules: LatePart['modules']) => ComponentType<Props>;

/**
 * A component of the late part that nobody waits for: it draws nothing until that part has come, and does not hurry it.
 * Call this once, at the top of a file: `lateOverlay((modules) => modules.appPrompts().AppPrompts)`.
 */
export function lateOverlay<Props extends object>(pick: PickOverlay<Props>): ComponentType<Props> {
  return (props) => <LateOverlay pick={pick} props={props} />;
}

function LateOverlay<Props extends object>({ pick, props }: { pick: PickOverlay<Props>; props: Props }) {
  const [Overlay, setOverlay] = useState(() => pickIfLoaded(pick));
  useEffect(() => {
    if (!Overlay) whenLatePartArrives().then(() => setOverlay(() => pickIfLoaded(pick)));
  }, [Overlay, pick]);
  return Overlay ? <Overlay {...props} /> : null;
}

function pickIfLoaded<Props>(pick: PickOverlay<Props>): ComponentType<Props> | undefined {
  const latePart = loadedLatePart();
  return latePart && pick(latePart.modules);
}
