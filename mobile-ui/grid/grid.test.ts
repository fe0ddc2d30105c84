/**
 * Checks column widths and units at several window widths. The measures are fixed at their first
 * use, so each call clears the module registry, fakes the window and only then loads the grid
 * modules, in that order.
 */
function gridAt(width: number) {
  jest.resetModules();
  const window = jest.spyOn(require('react-native').Dimensions, 'get').mockReturnValue({ width });
  const { unit }: typeof import('./unit') = require('./unit');
  const { gridCol }: typeof import('./gridCol') = require('./gridCol');
  return { unit, gridCol, window };
}

// 668 is the widest handset and 669 already a tablet: (668 - 5 * 16) / 4 = 147 and (669 - 9 * 16)
// / 8 = 65.625.
test.each([
  [360, 70, 199, 16],
  [668, 147, 391.5, 16],
  [669, 65.625, 188.0625, 24],
])('a window of %d points', (width, oneColumn, twoAndAHalf, pair) => {
  const { unit, gridCol } = gridAt(width);
  expect([gridCol(), gridCol(2.5), unit([2, 3]), unit([2, 0])]).toEqual([oneColumn, twoAndAHalf, pair, 16]);
});

test('the grid keeps its first measures when the window changes', () => {
  const { gridCol, window } = gridAt(360);
  const before = gridCol(4);
  window.mockReturnValue({ width: 800 });
  expect([before, gridCol(4)]).toEqual([328, 328]);
});
