import { emulatorProject } from './identity-sdk/emulatorProject';
import { loadedLatePart, loadLatePart } from './latePart';
import { secretStorage } from './secretStorage';

const { identity } = jest.requireActual<typeof import('./identity')>('./identity');

jest.mock('app/shell/latePart', () => ({
  modules: { identitySdk: () => require('./identity-sdk/identitySdk') },
}));
jest.useFakeTimers();

test('while nobody is signed in, nothing hurries the late part', async () => {
  const unsubscribe = identity.onState(jest.fn());
  await identity.signOut();
  expect(await identity.current()).toBeNull();
  expect(loadedLatePart()).toBeUndefined();
  unsubscribe();
});

test('a silent server holds the stored user back for four seconds, not longer', async () => {
  const stsTokenManager = { accessToken: 'a', refreshToken: 'r', expirationTime: Date.now() + 3_600_000 };
  const user = { uid: 'ana', emailVerified: true, isAnonymous: false, stsTokenManager };
  await secretStorage.set(emulatorProject.storedUserKey, JSON.stringify(user));
  globalThis.fetch = (_url: unknown, options?: RequestInit) =>
    new Promise((_resolve, reject) => options?.signal?.addEventListener('abort', reject));

  const listener = jest.fn();
  identity.onState(listener);
  await loadLatePart();
  await jest.advanceTimersByTimeAsync(3900);
  expect(listener).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ uid: 'ana' }));
});

test('a storage that fails for a moment does not pass for one without a user', async () => {
  jest.spyOn(secretStorage, 'get').mockRejectedValueOnce(new Error('locked'));
  expect(await identity.current()).toMatchObject({ uid: 'ana' });

  jest.spyOn(secretStorage, 'get').mockRejectedValueOnce(new Error('locked'));
  await identity.signOut();
  expect(await identity.current()).toBeNull();
});
