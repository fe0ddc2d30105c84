import { act, fireEvent, screen } from '@testing-library/react-native';
import { Environment } from 'app/config/environment/Environment';
import { type OsName, switchOs } from 'app/platform/os';
import { recorded } from 'app/platform/recorder';
import { fakeWebPage } from 'testing/fakeWebPage';
import { OnlyScreen } from 'testing/OnlyScreen';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { SupportPage } from './SupportPage';

beforeEach(() => jest.useFakeTimers());

const view = () => screen.getByTestId('SupportPage-webview');

/** Loads a page that opens its chat itself once the widget is there. Gives all that the widget was asked to do. */
function callsAtLoad(isWidgetLate: boolean): string[] {
  const calls: string[] = [];
  const widget = {
    open: () => calls.push('open'),
    clear: () => calls.push('clear'),
    on: (event: string) => calls.push(event),
  };
  const hsConversationsOnReady = [() => widget.open()];
  const postMessage = (text: string) => fireEvent(view(), 'message', { text, sender: Environment.APP_URL_WEB });
  const page = { hsConversationsOnReady, ReactNativeWebView: { postMessage } };

  function bringWidget() {
    Object.assign(page, { HubSpotConversations: widget });
    for (const call of page.hsConversationsOnReady) call();
  }
  function runScripts() {
    for (const script of fakeWebPage.scripts.splice(0)) new Function('window', script)(page);
  }

  fireEvent(view(), 'load');
  runScripts();
  if (!isWidgetLate) bringWidget();
  act(() => jest.advanceTimersByTime(2000));
  runScripts();
  if (isWidgetLate) bringWidget();
  return calls;
}

test.each<[OsName, string, string[]]>([
  ['android', 'at once', ['clear']],
  ['android', 'late', ['clear']],
  ['ios', 'late', []],
])(
  'on %s, with a widget that comes %s, a visit begins without the last chat and keeps its own',
  async (system, comes, atFirst) => {
    switchOs(system);
    await renderWithApp(<OnlyScreen component={SupportPage} />);
    const watched = ['conversationStarted', 'conversationClosed'];
    expect(callsAtLoad(comes === 'late')).toEqual(['open', ...atFirst, ...watched]);
    expect(callsAtLoad(comes === 'late')).toEqual(['open', ...watched]);
  },
);

test('a link to another site opens outside, and the conversation stays', async () => {
  await renderWithApp(<OnlyScreen component={SupportPage} />);
  const loads = (url: string) => view().props.onShouldStartLoadWithRequest({ url });
  const [help, other] = [`${Environment.APP_URL_WEB}/ajuda`, 'https://wa.me/5511'];
  // Without its chat it is a page like any other, whose address may lead on to another site.
  fireEvent(view(), 'load');
  expect(loads(other)).toBe(true);
  callsAtLoad(false);
  expect([loads(help), loads(other)]).toEqual([true, false]);
  await settle();
  expect(recorded('urlOpener')).toMatchObject([{ args: [other] }]);
});
