import type { MediaEvents, OpenMedia } from './Media';

const mockLockScreen = jest.fn();
const mockPlayer = { addListener() {}, setActiveForLockScreen: mockLockScreen };
jest.mock('expo-audio', () => ({ createAudioPlayer: () => mockPlayer, setAudioModeAsync: async () => {} }));

const { openAudio }: { openAudio: OpenMedia } = jest.requireActual('./openAudio');

test.each([
  ['no address', 'capas/1.png', undefined],
  ['an address with a space', 'https://media.test/capa 1.png', 'https://media.test/capa%201.png'],
])('a cover with %s does not keep the lock screen from its controls', async (_case, coverUrl, artworkUrl) => {
  openAudio({ url: 'https://media.test/1.mp3', title: 'Respirar', coverUrl }, {} as MediaEvents);
  await Promise.resolve();
  expect(mockLockScreen).toHaveBeenLastCalledWith(true, expect.objectContaining({ artworkUrl }), expect.anything());
});
