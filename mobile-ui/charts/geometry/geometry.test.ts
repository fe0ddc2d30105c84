import type { DrawnLine, IChartSelection, Point } from 'mobile-ui/charts/chartTypes';
import { Bezier } from './Bezier';
import { chartLayout } from './chartLayout';
import { extractRanges } from './extractRanges';
import { selectionLayout } from './selectionLayout';

const lineOf = (xs: number[], ys: number[]) => ({ points: xs.map((x, index): Point => [x, ys[index] ?? 0]) });
const rounded = (path = '') => path.replace(/-?[\d.]+(e-?\d+)?/g, (number) => String(+Number(number).toFixed(2)));

describe('paths in a box of 300 by 100', () => {
  const zigzag = lineOf([0, 1, 2, 3], [0, 10, 5, 10]);
  const curve = '0,50 C 20.4,40.84 59.94,4.51 100,0 C 140.06,-4.51 160,25 200,25 C 240,25 279.89,4.52 300,0';

  test.each([
    ['a line', zigzag, false, `M 300,100\n\tL 0,300 L ${curve} z`, `M ${curve}`],
    ['a floating line', zigzag, true, `M 300,100\n\tL -100,300 L ${curve} z`, `M ${curve}`],
    ['one point, in the middle', lineOf([7], [3]), false, 'M 150,100\n\tL 150,300 L 150,0', 'M 150,0'],
    ['no points', lineOf([], []), false, '', ''],
  ])('%s', (_case, line, floatingLine, area, stroke) => {
    const [drawn] = Bezier.draw([line], 300, 100, floatingLine) ?? [];
    expect([rounded(drawn?.draw), rounded(drawn?.curve)]).toEqual([area, stroke]);
  });

  test('lines share one scale', () => {
    const drawn = Bezier.draw([lineOf([0, 1], [0, 5]), lineOf([0, 2], [20, 50])], 300, 100);
    expect(drawn?.map(({ pointPositions }) => rounded(pointPositions.join(' ')))).toEqual([
      '0,83.33 150,75',
      '0,50 300,0',
    ]);
  });

  test('no lines, no drawing', () => {
    expect(Bezier.draw([], 300, 100)).toBeUndefined();
  });
});

describe('axis labels', () => {
  const scores = [lineOf([0, 50, 100], [2, 10, 6])];

  test('rise to the right and fall downwards', () => {
    const { xAxis, yAxis } = extractRanges(scores, { xAxis: { range: 3 }, yAxis: { range: 5 } }, 335, 150);
    const [xLabels, yLabels] = [xAxis, yAxis].map((axis) => axis?.map(({ position, value }) => `${value}@${position}`));
    expect(xLabels).toEqual(['0@0', '50@167.5', '100@335']);
    expect(yLabels).toEqual(['10@0', '8@37.5', '6@75', '4@112.5', '2@150']);
  });

  test.each([
    ['as many as fit', scores, {}, 335, [0, 12.5, 25, 37.5, 50, 62.5, 75, 87.5, 100]],
    ['one in a narrow chart', scores, {}, 60, [0]],
    ['zeros without points', [], { range: 2 }, 335, [0, 0]],
    ['none when hidden', scores, { hide: true }, 335, undefined],
  ])('%s', (_case, dataset, xAxis, width, values) => {
    expect(extractRanges(dataset, { xAxis }, width, 150).xAxis?.map(({ value }) => value)).toEqual(values);
  });
});

test.each([
  ['both axes', 130, {}, false, '285×95 285×95 284×102', '0 0 278 95'],
  ['the x axis alone', 130, { yAxis: { hide: true } }, false, '320×95 320×95 319×102', '0 0 313 95'],
  ['dot mode', 100, { xAxis: { hide: true }, yAxis: { hide: true } }, true, '320×100 296×124 319×123', '1 0 293 100'],
])('plot, path box and surface, 320 wide: %s', (_case, height, options, isDotMode, sizes, viewBox) => {
  const { plot, pathBox, surface } = chartLayout(320, height, options, isDotMode);
  expect([plot, pathBox, surface].map((box) => `${box.width}×${box.height}`).join(' ')).toBe(sizes);
  expect(surface.viewBox).toBe(viewBox);
});

test.each([
  ['inside the surface', false, [3, 3, 316, 103]],
  ["at the centres of `renderDot`'s dots", true, [10, 6, 306, 130]],
])('the corners of the path box are drawn %s', (_case, isDotMode, corners) => {
  const { pathBox, surface, pathTransform } = chartLayout(355, 135, {}, isDotMode);
  const [viewX = 0, , viewWidth = 0, viewHeight = 0] = surface.viewBox.split(' ').map(Number);
  const [moveX = 0, moveY = 0, scaleX = 0, scaleY = 0] = pathTransform.match(/-?[\d.]+/g)?.map(Number) ?? [];
  const zoom = Math.min(surface.width / viewWidth, surface.height / viewHeight);
  const onSurface = (x: number, y: number) => [
    (surface.width - viewWidth * zoom) / 2 + (moveX + x * scaleX - viewX) * zoom,
    (surface.height - viewHeight * zoom) / 2 + (moveY + y * scaleY) * zoom,
  ];
  expect([...onSurface(0, 0), ...onSurface(pathBox.width, pathBox.height)].map(Math.round)).toEqual(corners);
});

describe('the selection', () => {
  const selecting = (point: IChartSelection['point']): DrawnLine => ({
    ...lineOf([50, 55, 59], [1, 9, 4]),
    pointPositions: lineOf([0, 100, 200], [80, 10, 60]).points,
    key: 'scores',
    name: 'Notas',
    colors: { path: '#000' },
    draw: '',
    curve: '',
    selected: { point, color: '#000', label: 'Feliz' },
  });

  test.each([
    ['the nearest x', [58, 'auto'], false, { columnLeft: 178, top: 60 - 50.4 }],
    ['the earlier point on a tie', [57, 'auto'], false, { columnLeft: 78, top: 10 - 50.4 }],
    ['the nearest y', ['auto', 5], false, { x: 200 }],
    ['the first point', ['auto', 'auto'], false, { x: 0 }],
    ['a place in pixels', [55, 9], false, { x: 55, top: 9 - 50.4 }],
    ['a dot', [55, 'auto'], true, { columnLeft: 86, bubbleLeft: 104 }],
    ['the last dot', [59, 'auto'], true, { columnLeft: 186, bubbleLeft: 168 }],
  ] as const)('%s', (_case, point, isDotMode, expected) => {
    expect(selectionLayout(selecting(point), isDotMode)).toMatchObject(expected);
  });

  test('nothing on a line without points', () => {
    expect(selectionLayout({ ...selecting([55, 'auto']), points: [], pointPositions: [] }, false)).toBeUndefined();
  });
});
