import { render, screen } from '@testing-library/react-native';
import { resolveColor } from 'mobile-ui/corvel/tokens/resolveColor';
import { Text } from 'react-native';
import { CustomMarkdown } from './CustomMarkdown';

test('bold words and bullets take the accent colour and keep the regular face', () => {
  render(<CustomMarkdown content={'- **quatro**\n- sessões'} color="brand.pure" textColor="#EEE6FC" textSize={18} />);
  const accent = resolveColor('brand.pure');
  expect(screen.getByText('quatro')).toHaveStyle({ color: accent, fontFamily: 'FiraSans-Regular', fontWeight: '400' });
  expect(screen.getByText('sessões')).toHaveStyle({ color: '#EEE6FC', fontSize: 18 });
  expect(screen.getAllByTestId('CustomMarkdown-bullet')[1]).toHaveStyle({ backgroundColor: accent });
});

test('`bulletIcon` replaces every bullet', () => {
  render(<CustomMarkdown content={'- um\n- dois\n- três'} bulletIcon={<Text>✓</Text>} />);
  expect(screen.getAllByText('✓')).toHaveLength(3);
});

test('emphasis names the italic font for Android, and the italic style for iPhones, which go by that', () => {
  render(<CustomMarkdown content="Vá *devagar*." />);
  expect(screen.getByText('devagar')).toHaveStyle({ fontFamily: 'FiraSans-RegularItalic', fontStyle: 'italic' });
});

test('a fenced block is one plain text', () => {
  render(<CustomMarkdown content={'```js\nconst dias = 7;\n```'} />);
  expect(screen.getByText('const dias = 7;').props.children).toBe('const dias = 7;');
});
