import { act, screen } from '@testing-library/react-native';
import { renderWithApp } from 'testing/renderWithApp';
import { useInternetRequired } from './useInternetRequired';

let guarded: (page: number) => string | undefined;

function Feature({ load, options }: { load: (page: number) => string; options: object }) {
  guarded = useInternetRequired(load, options);
  return null;
}

beforeAll(() => jest.useFakeTimers());

test.each([
  ['shows an alert, and does not try again', {}, true, []],
  ['runs the last call once when the connection returns', { showModal: false, retryWhenReachable: true }, false, [[2]]],
])('offline, it %s', async (_case, options, showsAlert, callsOnReturn) => {
  const load = jest.fn((page: number) => `page ${page}`);
  const { setReachable } = await renderWithApp(<Feature load={load} options={options} />, { isReachable: false });

  act(() => void [guarded(1), guarded(2)]);
  expect(load).not.toHaveBeenCalled();
  expect(screen.queryByText('Você está sem internet') !== null).toBe(showsAlert);

  for (const isReachable of [true, false, true]) setReachable(isReachable);
  expect(load.mock.calls).toEqual(callsOnReturn);
  expect(guarded(3)).toBe('page 3');
});
