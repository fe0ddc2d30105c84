import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { appStateSelector } from './appStateSelectors';
import { UNKNOWN_INSTALL_VERSION } from './UNKNOWN_INSTALL_VERSION';

export function useAppVersion() {
  const { currentVersion, installVersion, updatedFromVersion } = useAppSelector(appStateSelector);
  const appWasUpdated = installVersion === UNKNOWN_INSTALL_VERSION || currentVersion !== installVersion;
  return { currentVersion, installVersion, updatedFromVersion, appWasUpdated };
}
