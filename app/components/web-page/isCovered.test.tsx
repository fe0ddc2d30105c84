import { act, screen } from '@testing-library/react-native';
import { cover } from 'app/utils/cover';
import { OnlyScreen } from 'testing/OnlyScreen';
import { renderWithApp } from 'testing/renderWithApp';
import { VideoSitePlayer } from './VideoSitePlayer';
import { WebPageView } from './WebPageView';

beforeEach(() => jest.useFakeTimers());

test.each([
  ["a professional's video", () => <VideoSitePlayer videoId="demo" width={320} height={180} />],
  ['a page, as of an article or a chat,', () => <WebPageView source={{ uri: 'https://site.example' }} />],
])('%s is told when a session covers it, so that it leaves the full screen', async (_case, component) => {
  await renderWithApp(<OnlyScreen component={component} />);
  const isCovered = () => screen.UNSAFE_getByType('WebPage' as never).props.isCovered;
  expect(isCovered()).toBe(false);
  let endSession = () => {};
  act(() => {
    endSession = cover.raise();
  });
  expect(isCovered()).toBe(true);
  act(endSession);
});
