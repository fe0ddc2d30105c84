import { RemoteConfigSnapshot } from 'app/config/remote-config/RemoteConfigSnapshot';

let spy: jest.SpyInstance | undefined;

afterEach(() => spy?.mockRestore());

/** For the rest of one test, every reader and hook sees these values over the built-in defaults. */
export function fakeRemoteValues(values: Record<string, unknown>): void {
  const snapshot = RemoteConfigSnapshot.getInstance();
  const current: Record<string, unknown> = { ...snapshot.defaultValues, ...values };
  spy = jest.spyOn(snapshot, 'getValue').mockImplementation((key) => current[key]);
}
