import { NavigationRouteContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { useSeparateTrackerRouteParams } from './tracker-params/useSeparateTrackerRouteParams';
import { useRouteParams } from './useRouteParams';

function onRoute<Result>(params: object | undefined, useHook: () => Result): Result {
  const route = { key: 'key', name: 'name', params };
  return renderHook(useHook, { wrapper: (props) => <NavigationRouteContext value={route} {...props} /> }).result
    .current;
}

test('parameters win over defaults at every depth', () => {
  const defaults = { id: 1, config: { title: 'default', blockAutoGoBack: true } };
  expect(onRoute({ config: { title: 'given' } }, () => useRouteParams(defaults))).toEqual({
    id: 1,
    config: { title: 'given', blockAutoGoBack: true },
  });
  expect(onRoute(undefined, () => useRouteParams())).toEqual({});
});

test('an empty tracker key is neither tracked nor passed on', () => {
  const { params, trackerParams } = onRoute({ from: 'home', widget: '', slug: 'ana' }, useSeparateTrackerRouteParams);
  expect([params, trackerParams]).toEqual([{ slug: 'ana' }, { from: 'home' }]);
});
