import { emulatorProject } from './identity-sdk/emulatorProject';
import { loadedLatePart, loadLatePart } from './latePart';
import { secretStorage } from './secretStorage';

const { identity } = jest.requireActual<typeof import('./identity')>('./identity');

jest.mock('app/shell/latePart', () => ({
  modules: { identitySdk: () => require('./identity-sdk/identitySdk') },
}));
jest.useFakeTimers();

test('while nobody is signed in, asking for the user and signing out do not fetch the late part', async () => {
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

test('a storage that fails for a moment does not count as one without a user', async () => {
  jest.spyOn(secretStorage, 'get').mockRejectedValueOnce(new Error('locked'));
  expect(await identity.current()).toMatchObject({ uid: 'ana' });

  jest.spyOn(secretStorage, 'get').mockRejectedValueOnce(new Error('locked'));
  await identity.signOut();
  expect(await identity.current()).toBeNull();
});

test('an aborted sign-in fails at once, and lets nobody in when it is answered late', async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  const reply = { idToken: 'a', refreshToken: 'r', expiresIn: '3600', localId: 'ana', users: [{ localId: 'ana' }] };
  globalThis.fetch = async () => {
    await answered;
    return { ok: true, json: async () => reply } as Response;
  };
  const signIn = (signal?: AbortSignal) => identity.signInWithEmail('ana@exemplo.com.br', 'secret', signal);

  const request = new AbortController();
  const [early, late] = [signIn(AbortSignal.abort()), signIn(request.signal)];
  await expect(early).rejects.toThrow('aborted');
  request.abort();
  await expect(late).rejects.toThrow('aborted');
  answer();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await identity.current()).toBeNull();
  expect(await signIn()).toMatchObject({ uid: 'ana' });
  expect(await identity.current()).toMatchObject({ uid: 'ana' });
});
