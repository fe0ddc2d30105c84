import Color from './color';

test.each([
  ['transparent', 0],
  ['rgba(10, 20, 30, 0)', 0],
  ['rgb(10, 20, 30)', 1],
  ['var(--unknown)', 1],
])('%s has the opacity %d', (color, opacity) => {
  expect(Color(color).alpha()).toBe(opacity);
});

test('a fainter colour keeps its channels', () => {
  expect(Color('#0a141e').alpha(0.3).toString()).toBe('rgba(10, 20, 30, 0.3)');
});
