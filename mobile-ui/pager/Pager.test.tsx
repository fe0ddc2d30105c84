import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { settle } from 'testing/settle';
import { Pager } from './Pager';

const pages = ['one', 'two', 'three'].map((key) => ({ key, content: <Text>{key}</Text> }));
const onSettled = jest.fn();
const at = (index: number) => <Pager index={index} pages={pages} onSettled={onSettled} />;

beforeEach(() => {
  jest.useFakeTimers();
  onSettled.mockClear();
});

test('all pages are mounted, and only the shown one can be reached', () => {
  render(at(1));
  expect(screen.getAllByText(/one|two|three/, { includeHiddenElements: true })).toHaveLength(3);
  expect(screen.getByText(/one|two|three/)).toHaveTextContent('two');
});

test.each([
  ['no move', [], []],
  ['one move', [1], [[1]]],
  ['a move cut short by another', [1, 2], [[2]]],
  ['a move that is taken back', [1, 0], [[0]]],
])('the pager reports where it comes to rest after %s', async (_case, moves, reports) => {
  render(at(0));
  for (const index of moves) screen.rerender(at(index));
  await settle(500);
  expect(onSettled.mock.calls).toEqual(reports);
});
