import { screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { OnlyScreen } from 'testing/OnlyScreen';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { PublicHelpLines } from './PublicHelpLines';

const window = Dimensions.get('window');
beforeAll(() => jest.useFakeTimers());
afterEach(() => Dimensions.set({ window }));

test.each([
  ['side by side', 1, 'row'],
  ['one below the other, so that none is cut off', 2, undefined],
] as const)('the numbers stand %s', async (_case, fontScale, flexDirection) => {
  Dimensions.set({ window: { ...window, fontScale } });
  await renderWithApp(<OnlyScreen component={PublicHelpLines} />);
  await settle(500);
  expect(screen.getByTestId('PublicHelpLines')).toHaveStyle({ flexDirection });
});
