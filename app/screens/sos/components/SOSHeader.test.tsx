import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SOSHeader } from './SOSHeader';

const window = Dimensions.get('window');
afterEach(() => Dimensions.set({ window }));

test.each([
  ['shows on a tall phone', 844, { top: 59, bottom: 34 }, 1, true],
  ['gives way to the button for help on a low phone', 667, { top: 20, bottom: 0 }, 1, false],
  ['gives way to it on a low phone with small letters, too', 667, { top: 20, bottom: 0 }, 0.85, false],
  ['gives way to it where the bars take the room', 764, { top: 32, bottom: 48 }, 1, false],
  ['gives way to it where the letters are large', 800, { top: 32, bottom: 48 }, 1.3, false],
] as const)('the picture %s', (_case, height, bars, fontScale, isShown) => {
  Dimensions.set({ window: { ...window, fontScale } });
  render(
    <SafeAreaFrameContext value={{ x: 0, y: 0, width: 360, height }}>
      <SafeAreaInsetsContext value={{ left: 0, right: 0, ...bars }}>
        <SOSHeader variation="home" testID="sos" />
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>,
  );
  expect(screen.queryAllByTestId('sos-header')).toHaveLength(isShown ? 1 : 0);
});
