import { act, fireEvent, screen } from '@testing-library/react-native';
import { type OsName, switchOs } from 'app/platform/os';
import { fakeWebPage } from 'testing/fakeWebPage';
import { OnlyScreen } from 'testing/OnlyScreen';
import { renderWithApp } from 'testing/renderWithApp';
import { SupportPage } from './SupportPage';

afterEach(() => jest.useRealTimers());

/** What the page's chat widget is asked to do at a load. */
function callsAtLoad(): string[] {
  const calls: string[] = [];
  const widget = { clear: () => calls.push('clear'), on: (event: string) => calls.push(event) };
  const page = { HubSpotConversations: widget, ReactNativeWebView: { postMessage() {} } };
  fakeWebPage.scripts = [];
  fireEvent(screen.getByTestId('SupportPage-webview'), 'load');
  act(() => jest.advanceTimersByTime(2000));
  for (const script of fakeWebPage.scripts) new Function('window', script)(page);
  return calls;
}

test.each<[OsName, string[]]>([
  ['android', ['clear']],
  ['ios', []],
])('on %s a visit begins without the last chat, and keeps its own', async (system, atFirst) => {
  jest.useFakeTimers();
  switchOs(system);
  await renderWithApp(<OnlyScreen component={SupportPage} />);
  const watched = ['conversationStarted', 'conversationClosed'];
  expect(callsAtLoad()).toEqual([...atFirst, ...watched]);
  expect(callsAtLoad()).toEqual(watched);
});
