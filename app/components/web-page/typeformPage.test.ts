import { runInNewContext } from 'node:vm';
import { openPopupScript } from './typeformPage';

const OPTIONS = { autoOpen: true, hideHeaders: true, hideFooter: true, opacity: 100 };
const LIMIT_MS = 30_000;
const frame = { tagName: 'IFRAME', contentWindow: {} };

test.each([
  ['never comes', {}, true],
  ['never comes, though a picture does', { load: { target: { tagName: 'IMG' } } }, true],
  ['has loaded', { load: { target: frame } }, false],
  ['has sent a message', { message: { source: frame.contentWindow } }, false],
  ['is being filled in', { focused: frame }, false],
])('a form whose frame %s', (_case, happened: Record<string, unknown>, fails) => {
  jest.useFakeTimers();
  const postMessage = jest.fn();
  const addEventListener = (type: string, listener: (event: unknown) => void) =>
    happened[type] && listener(happened[type]);
  const typeformEmbed = { makePopup: () => ({ open() {} }) };

  runInNewContext(openPopupScript('https://forms.test/a', OPTIONS, LIMIT_MS), {
    window: { ReactNativeWebView: { postMessage }, typeformEmbed, addEventListener },
    document: {
      getElementById: () => ({}),
      querySelector: () => frame,
      activeElement: happened.focused,
      addEventListener,
    },
    typeformEmbed,
    setTimeout,
    clearTimeout,
  });
  jest.advanceTimersByTime(LIMIT_MS);
  expect(postMessage.mock.calls).toEqual(fails ? [['{"message":"onError"}']] : []);
});
