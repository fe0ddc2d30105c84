import { installTextEncoder } from './installTextEncoder';

test('a runtime without an encoder gets one that writes UTF-8', () => {
  const text = 'sessão 100% 💜\n\ud800';
  Object.assign(globalThis, { TextEncoder: undefined });
  installTextEncoder();
  expect([...new TextEncoder().encode(text)]).toEqual([...Buffer.from(text)]);
});
