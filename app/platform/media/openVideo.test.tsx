import type { MediaEvents, OpenMedia } from './Media';

const mockListeners = new Set<() => void>();
const mockPlayer = {
  position: 0,
  get currentTime() {
    return this.position;
  },
  /** The file gets there later. */
  set currentTime(_seconds: number) {},
  addListener(name: string, listener: () => void) {
    if (name === 'timeUpdate') mockListeners.add(listener);
    return { remove: () => mockListeners.delete(listener) };
  },
};
jest.mock('expo-video', () => ({ createVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));

const { openVideo }: { openVideo: OpenMedia } = jest.requireActual('./openVideo');

test('a seek ends when the player reports the new position, even where Android has stopped the timers', async () => {
  jest.useFakeTimers();
  const video = openVideo({ url: 'https://media.test/1.mp4', title: 'Respirar' }, {} as MediaEvents);
  let hasEnded = false;
  const seek = video.seek(60).then(() => {
    hasEnded = true;
  });

  const report = async (position: number) => {
    mockPlayer.position = position;
    for (const listener of [...mockListeners]) listener();
    for (let turn = 0; turn < 5; turn++) await Promise.resolve();
  };
  await report(0);
  expect(hasEnded).toBe(false);
  await report(60);
  expect(hasEnded).toBe(true);
  await seek;
  jest.useRealTimers();
});
