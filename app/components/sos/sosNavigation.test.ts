import { openCall } from './sosNavigation';

test('a call that begins while the last one slides out is still there afterwards', () => {
  const endFirst = openCall.hold();
  const endSecond = openCall.hold();
  endFirst();
  expect(openCall.isThere()).toBe(true);
  endSecond();
  expect(openCall.isThere()).toBe(false);
});
