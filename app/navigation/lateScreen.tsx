import { LoggerService } from 'app/config/logging/LoggerService';
import { type LatePart, loadedLatePart, loadLatePart } from 'app/platform/latePart';
import { type ComponentType, useEffect, useState } from 'react';
import { ScreenNotLoaded } from './ScreenNotLoaded';
import { ScreenPlaceholder } from './ScreenPlaceholder';

type LateScreenName = keyof LatePart['screens'];

/**
 * A screen of the late part, by its name in a feature's `screens.ts`: drawn at once when that part is here, else as
 * soon as it has come. Call this once, at the top of a file. The screen gets no props: it reads its route with hooks.
 */
export function lateScreen(name: LateScreenName): ComponentType {
  return () => <LateScreen name={name} />;
}

function LateScreen({ name }: { name: LateScreenName }) {
  const [Screen, setScreen] = useState<ComponentType | undefined>(() => loadedLatePart()?.screens[name]());
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (Screen || hasFailed) return;
    loadLatePart().then(
      ({ screens }) => setScreen(() => screens[name]()),
      (error) => {
        LoggerService.error(error, { scope: 'lateScreen', name });
        setHasFailed(true);
      },
    );
  }, [Screen, hasFailed, name]);

  if (Screen) return <Screen />;
  return hasFailed ? <ScreenNotLoaded onRetry={() => setHasFailed(false)} /> : <ScreenPlaceholder />;
}
