import { act, screen } from '@testing-library/react-native';
import { renderWithApp } from 'testing/renderWithApp';
import { useInternetRequired } from './useInternetRequired';

beforeAll(() => jest.useFakeTimers());

test.each([
  ['says so, and does not try again', {}, true, []],
  ['runs the last call once when the connection returns', { showModal: false, retryWhenReachable: true }, false, [[2]]],
])('offline, it %s', async (_case, options, showsAlert, callsOnReturn) => {
  const load = jest.fn((page: number) => `page ${page}`);
  let guarded: (page: number) => string | undefined = load;
  function Feature() {
    guarded = useInternetRequired(load, options);
    return null;
  }
  const { setReachable } = await renderWithApp(<Feature />, { isReachable: false });

  act(() => void [guarded(1), guarded(2)]);
  expect(load).not.toHaveBeenCalled();
  expect(screen.queryByText('Você está sem internet') !== null).toBe(showsAlert);

  for (const isReachable of [true, false, true]) setReachable(isReachable);
  expect(load.mock.calls).toEqual(callsOnReturn);
  expect(guarded(3)).toBe('page 3');
});
