import { fireEvent, render, screen } from '@testing-library/react-native';
import { switchOs } from 'app/platform/os';
import { Modal } from 'react-native';
import { Box } from './Box';
import { ButtonVariant } from './ButtonVariant';
import { buttonLook } from './buttonLook';
import { ErrorModal } from './ErrorModal';
import { LegacyText } from './LegacyText';
import { MiniAvatar } from './MiniAvatar';
import { TextMixin } from './TextMixin';
import { TextType } from './TextType';

const { Default, FullyColored, JustText } = ButtonVariant;
const PURPLE = '#7655E9';
const TINT = 'rgba(118, 85, 233, 0.1)';

test.each([
  ['outlined', 'android', Default, PURPLE, TINT, PURPLE, { borderRadius: 8, borderWidth: 1, borderColor: PURPLE }],
  ['a dark fill', 'android', FullyColored, PURPLE, PURPLE, '#FFFFFF', { borderRadius: 25, elevation: 3 }],
  ['a dark fill on iOS', 'ios', FullyColored, PURPLE, PURPLE, '#FFFFFF', { borderRadius: 25 }],
  [
    'a light fill on iOS',
    'ios',
    FullyColored,
    '#FFF',
    '#FFF',
    '#101820',
    { borderRadius: 25, borderWidth: 1, borderColor: '#CCDFEE' },
  ],
  ['just text', 'android', JustText, PURPLE, '#FFFFFF', PURPLE, { borderRadius: 25 }],
] as const)('button look: %s', (_case, system, variant, color, fill, ink, edge) => {
  switchOs(system);
  expect(buttonLook(variant, color, 50)).toEqual({ fill, ink, edge });
});

test.each([
  ['a mixin lies over the type', { t: TextType.H1, mx: TextMixin.H1Strong }, { fontSize: 30, color: PURPLE }],
  ['several mixins apply', { mx: Object.values(TextMixin) }, { fontFamily: 'FiraSans-SemiBold', color: PURPLE }],
  ['a heading can lose its margin', { t: TextType.H4, noMargins: true }, { marginBottom: 0 }],
  ['the style wins over the colour', { color: 'red', style: { color: 'blue' } }, { color: 'blue' }],
])('text: %s', (_case, props, style) => {
  render(<LegacyText {...props}>Olá</LegacyText>);
  expect(screen.getByText('Olá')).toHaveStyle(style);
});

test('a box is faintly purple, and keeps its corners for a radius of 0', () => {
  render(<Box borderRadius={0} />);
  expect(screen.root).toHaveStyle({ backgroundColor: TINT, borderRadius: 20 });
});

test('an avatar without a picture draws nothing, not even its badge', () => {
  render(<MiniAvatar uri="" badge={<Box />} />);
  expect(screen.toJSON()).toBeNull();
});

test('the error dialog reports "try again" and "go back" separately, and stays until its owner hides it', () => {
  const onTryAgain = jest.fn();
  const onGoBack = jest.fn();
  render(<ErrorModal visible message="" onTryAgain={onTryAgain} onGoBack={onGoBack} />);
  fireEvent.press(screen.getByRole('button', { name: 'Tentar de novo' }));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  fireEvent.press(screen.getByTestId('ErrorModal-backdrop', { hidden: true }));

  expect([onTryAgain.mock.calls.length, onGoBack.mock.calls.length]).toEqual([1, 2]);
  expect(screen.getByText(/Não conseguimos concluir/)).toBeOnTheScreen();
});
