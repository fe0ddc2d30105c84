import { render, screen } from '@testing-library/react-native';
import { EmotionalChart } from './EmotionalChart';

test("a bar's height is a percentage of the area, and the emoji of a low bar floats above it", () => {
  const groups = ['a', 'b', 'c'].map((id) => ({
    id,
    label: id,
    color: 'red',
    decoration: { imageUrl: 'https://x/y.png' },
  }));
  const data = [
    { label: 'Antes', values: { a: 0, b: 0, c: 0 } },
    { label: 'Agora', values: { a: 50, b: 15, c: 14 } },
  ];
  render(<EmotionalChart dataset={{ groups, data, yAxis: { scale: 'percentage', amount: 6 } }} />);
  const part = (id: string) => screen.queryByTestId(`EmotionalChart-Group-${id}`);
  const floating = { transform: [{ translateY: -32 }] };

  expect(part('0-a')).toHaveStyle({ height: 1 });
  expect(part('0-a-decorator')).toBeNull();
  expect(part('1-a')).toHaveStyle({ height: 103 });
  expect(part('1-b-decorator')).not.toHaveStyle(floating);
  expect(part('1-c-decorator')).toHaveStyle(floating);
  expect(screen.getByTestId('ChartsScale-LabelsContainer', { includeHiddenElements: true })).toHaveTextContent(
    '100%80%60%40%20%0%',
  );
});
