import { NavigationContext } from '@react-navigation/native';
import { useLatest } from 'app/hooks/useLatest';
import { useCallback, useContext } from 'react';
import type { ActionAlertInfo } from './ActionAlertInfo';
import { AlertContext, type AlertContextValue } from './AlertContext';

/** An alert belongs to the screen that shows it: it waits until that screen is in front, and ends when it is left. */
export function useActionAlert(): AlertContextValue {
  const context = useContext(AlertContext);
  // A screen that is drawn ahead gets another navigation object once it comes to the front.
  const owner = useLatest(useContext(NavigationContext));
  if (!context) throw new Error('useActionAlert should be used inside a AlertProvider');

  const { show } = context;
  // Callers keep `show` for later, so it must stay the same function.
  const showOwn = useCallback(
    (info: ActionAlertInfo) => show(info.belongsTo || !owner.current ? info : { owner: owner.current, ...info }),
    [owner, show],
  );
  return { ...context, show: showOwn };
}
