import { act, fireEvent, screen } from '@testing-library/react-native';
import { Environment } from 'app/config/environment/Environment';
import { PlayerActionCreators } from 'app/store/player/PlayerActionCreators';
import { cover } from 'app/utils/cover';
import { aContent } from 'testing/aContent';
import { fakePhone } from 'testing/fakePhone';
import { fakeWebPage } from 'testing/fakeWebPage';
import { OnlyScreen } from 'testing/OnlyScreen';
import { renderWithApp } from 'testing/renderWithApp';
import { VideoSitePlayer } from './VideoSitePlayer';

const post = (message: string, state: unknown) =>
  act(() => {
    const text = JSON.stringify({ message, state });
    fireEvent(screen.UNSAFE_getByType('WebPage' as never), 'message', { text, sender: Environment.APP_URL_WEB });
  });

beforeEach(() => jest.useFakeTimers());

const Profile = () => <VideoSitePlayer videoId="demo" width={320} height={180} />;

test('one sound at a time: a video ends the player, and a call pauses the video', async () => {
  const { store } = await renderWithApp(<OnlyScreen component={Profile} />);
  act(() => void store.dispatch(PlayerActionCreators.play({ content: aContent() })));

  post('state', 1);
  expect(store.getState().player.player).toBeNull();

  expect(fakeWebPage.scripts).toEqual([]);
  let endCall = () => {};
  act(() => {
    endCall = cover.raise();
  });
  expect(fakeWebPage.scripts).toEqual([expect.stringContaining('pauseVideo')]);
  act(endCall);
});

test('the back key leaves the full screen of a video, and not the screen around it', async () => {
  await renderWithApp(<OnlyScreen component={Profile} />);
  post('fullScreen', true);
  act(() => void fakePhone.pressBackKey());
  expect(fakeWebPage.scripts).toEqual([expect.stringContaining('exitFullscreen')]);
});
