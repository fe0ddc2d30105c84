import { type LatePart, loadedLatePart, loadLatePart, whenLatePartArrives } from 'app/platform/latePart';
import { useEffect, useState } from 'react';

export type PickLateModule<Module> = (modules: LatePart['modules']) => Module;

/** "now" fetches the late part; "on-arrival" waits for it without hurrying it; "not-yet" runs none of its code. */
type Need = 'now' | 'on-arrival' | 'not-yet';

/** A module of the late part, or nothing until the part has come. Once given it stays, whatever `need` becomes. */
export function useLateModule<Module>(pick: PickLateModule<Module>, need: Need): Module | undefined {
  const [picked, setPicked] = useState(() => (need === 'not-yet' ? undefined : pickIfLoaded(pick)));

  useEffect(() => {
    if (picked || need === 'not-yet') return;
    // A failed fetch only makes the wait longer: the shell keeps trying, and logs it.
    const arrival = need === 'now' ? loadLatePart().catch(whenLatePartArrives) : whenLatePartArrives();
    arrival.then(() => setPicked(() => pickIfLoaded(pick)));
  }, [need, pick, picked]);

  return picked;
}

function pickIfLoaded<Module>(pick: PickLateModule<Module>): Module | undefined {
  const latePart = loadedLatePart();
  return latePart && pick(latePart.modules);
}
