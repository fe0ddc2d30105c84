import { ActionAlertProvider } from 'app/components/alerts/ActionAlertProvider';
import { AlertContext, type AlertContextValue } from 'app/components/alerts/AlertContext';
import { appProviders } from 'app/shell/appProviders';
import { registerServices } from 'app/shell/registerServices';
import { StartLoading } from 'app/shell/start-loading/StartLoading';
import type { AppStore } from 'app/store/AppStore';
import { PersistenceGate } from 'app/store/persistence/PersistenceGate';
import { ProvidersComposer } from 'mobile-ui/ProvidersComposer';
import { type ReactNode, useState } from 'react';
import type { Persistor } from 'redux-persist';

interface IStartedAppProps {
  store: AppStore;
  onAlert?: AlertContextValue['show'];
  children: ReactNode;
}

/** The app's providers without those that wait for the start-up, for tests with real navigators. Alerts are only noted. */
export function StartedApp({ store, onAlert: show = () => {}, children }: IStartedAppProps) {
  const [providers] = useState(() => {
    registerServices();
    const value = { show, hide() {}, hideThese() {}, schedule() {}, scheduledAlerts: new Map(), isReady: true };
    return appProviders({ store, persistor: {} as Persistor })
      .filter((entry) => entry !== StartLoading && !(Array.isArray(entry) && entry[0] === PersistenceGate))
      .map((entry) => (entry === ActionAlertProvider ? ([AlertContext, { value }] as const) : entry));
  });
  return <ProvidersComposer providers={providers}>{children}</ProvidersComposer>;
}
