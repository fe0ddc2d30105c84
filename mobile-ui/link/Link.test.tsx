/*
 * Presses a link under four combinations of address and `canOpen` outcome and compares the
 * recorded calls of `urlOpener.open` and `onPress` with the expected ones. The opener and the
 * logger are replaced by spies, so the test opens no real address.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { urlOpener } from 'app/platform/urlOpener';
import { Link } from './Link';

const ADDRESS = 'mailto:contato@exemplo.com.br';

afterEach(() => jest.restoreAllMocks());

// Each row ends with the expected argument lists of `open` and of `onPress`. There `[]` means no
// call, while `[[]]` means one call without arguments.
test.each([
  ['opens its address', ADDRESS, async (): Promise<boolean> => true, [[ADDRESS]], [[ADDRESS, true]]],
  ['reports an address that cannot be opened', ADDRESS, async (): Promise<boolean> => false, [], [[ADDRESS, false]]],
  ['does not call back when `canOpen` throws', ADDRESS, () => Promise.reject(new Error('refused')), [], []],
  ['only calls back without an address', undefined, async (): Promise<boolean> => true, [], [[]]],
])('a link %s', async (_case, link, canOpen, opened, reported) => {
  jest.spyOn(LoggerService, 'error').mockImplementation();
  jest.spyOn(urlOpener, 'canOpen').mockImplementation(canOpen);
  const open = jest.spyOn(urlOpener, 'open').mockResolvedValue();
  const onPress = jest.fn();
  render(
    <Link link={link} onPress={onPress} disabled>
      Escreva
    </Link>,
  );

  await userEvent.press(screen.getByRole('link'));

  expect(open.mock.calls).toEqual(opened);
  expect(onPress.mock.calls).toEqual(reported);
});
