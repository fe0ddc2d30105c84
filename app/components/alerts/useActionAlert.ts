import { NavigationContext } from '@react-navigation/native';
import { useLatest } from 'app/hooks/useLatest';
import { useCallback, useContext } from 'react';
import type { ActionAlertInfo } from './ActionAlertInfo';
import { AlertContext, type AlertContextValue } from './AlertContext';

/** What a screen shows belongs to it: a late alert waits for the return, and an open one ends when the screen is left. */
export function useActionAlert(): AlertContextValue {
  const context = useContext(AlertContext);
  // A screen that is drawn ahead gets another navigation object once it comes to the front.
  const owner = useLatest(useContext(NavigationContext));
  if (!context) throw new Error('useActionAlert should be used inside a AlertProvider');

  const { show } = context;
  // Callers keep `show` for later.
  const showOwn = useCallback(
    (info: ActionAlertInfo) => show(info.belongsTo || !owner.current ? info : { owner: owner.current, ...info }),
    [owner, show],
  );
  return { ...context, show: showOwn };
}
