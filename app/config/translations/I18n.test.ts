import { renderHook } from '@testing-library/react-native';
import { I18n } from './I18n';
import { translationTable } from './translationTable';
import { useOverrideTranslation } from './useOverrideTranslation';
import { useTranslation } from './useTranslation';

translationTable.SAMPLE = { HI: 'Olá, {{name}}!', BLANK: '', GROUP: { HI: 'Oi' } };

test.each([
  ['a text', 'SAMPLE.HI', { name: 'Ana' }, 'Olá, Ana!'],
  ['an unfilled placeholder', 'SAMPLE.HI', undefined, 'Olá, !'],
  ['a group', 'SAMPLE.GROUP', undefined, '[missing SAMPLE.GROUP]'],
  ['a path beyond a text', 'SAMPLE.HI.0', undefined, '[missing SAMPLE.HI.0]'],
])('looks up %s', (_case, key, params, text) => {
  expect(I18n.t(key, params)).toBe(text);
});

test.each([
  ['GROUP.HI', 'HI', 'Oi'],
  ['NONE', undefined, ''],
  ['NONE', 'HI', 'Olá, Ana!'],
  ['BLANK', 'HI', 'Olá, Ana!'],
  ['NONE', 'NEITHER', '[missing SAMPLE.NEITHER]'],
])('in a scope, %s with the fall-back %s is %j', (key, fallbackKey, text) => {
  const { result } = renderHook(() => useTranslation<string>('SAMPLE'));
  expect(result.current(key, { name: 'Ana' }, fallbackKey)).toBe(text);
});

test('`useTranslation` gives a new function only when its dependencies change', () => {
  const { result, rerender } = renderHook(
    (scope: string) => ({ fixed: useTranslation(scope), following: useTranslation(scope, [scope]) }),
    { initialProps: 'SAMPLE' },
  );
  const { fixed } = result.current;
  rerender('SAMPLE.GROUP');
  expect(result.current.fixed).toBe(fixed);
  expect(result.current.following('HI')).toBe('Oi');
});

test.each([
  ['Bom dia, {{name}}', 'Bom dia, Ana'],
  ['', 'Olá, Ana!'],
])('the override %j gives %j', (template, text) => {
  const { result } = renderHook(() => useOverrideTranslation<string>('SAMPLE.HI', template, { name: 'Ana' }));
  expect(result.current).toBe(text);
});

test('the compiler refuses a misspelt key and lets pass one that is built at run time', () => {
  const t = renderHook(() => useTranslation('DATES')).result.current;
  // @ts-expect-error
  expect(I18n.t('DATES.DYA')).toBe('[missing DATES.DYA]');
  // @ts-expect-error
  expect(t('DYA')).toBe('');
  // @ts-expect-error
  renderHook(() => useTranslation('DATSE'));
  expect(I18n.t(`DATES.${'day'.toUpperCase()}`)).toBe(t('DAY'));
});

test('the texts of `lateScopes` are missing until that file is loaded', () => {
  jest.isolateModules(() => {
    const fresh: typeof I18n = require('./I18n').I18n;
    expect(fresh.t('OMVI.RESULT.TOTAL_LEVEL.HIGH')).toContain('[missing ');
    require('./lateScopes');
    expect(fresh.t('OMVI.RESULT.TOTAL_LEVEL.HIGH')).toBe('Omvi Alto');
  });
});
