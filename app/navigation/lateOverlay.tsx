import { type PickLateModule, useLateModule } from 'app/hooks/useLateModule';
import type { ComponentType } from 'react';

type PickOverlay<Props> = PickLateModule<ComponentType<Props>>;

/**
 * A component of the late part that nobody waits for: it draws nothing until that part has come, and does not hurry it.
 * Call this once, at the top of a file: `lateOverlay((modules) => modules.appPrompts().AppPrompts)`.
 */
export function lateOverlay<Props extends object>(pick: PickOverlay<Props>): ComponentType<Props> {
  return (props) => <LateOverlay pick={pick} props={props} />;
}

function LateOverlay<Props extends object>({ pick, props }: { pick: PickOverlay<Props>; props: Props }) {
  const Overlay = useLateModule(pick, 'on-arrival');
  return Overlay ? <Overlay {...props} /> : null;
}
