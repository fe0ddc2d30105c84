import type { ColorMode } from 'mobile-ui/types';
import { type ReactNode, useContext } from 'react';
import { CorvelModeContext } from './CorvelModeContext';
import { ToastHost } from './toast/ToastHost';

export function CorvelDSProvider({ mode = 'light', children }: { mode?: ColorMode; children?: ReactNode }) {
  const isOutermost = useContext(CorvelModeContext) === undefined;
  return (
    <CorvelModeContext value={mode}>
      {children}
      {isOutermost && <ToastHost />}
    </CorvelModeContext>
  );
}
