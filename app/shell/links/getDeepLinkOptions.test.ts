import type { DeeplinkOptions } from './DeeplinkOptions';
import type { DeeplinkRoute } from './DeeplinkRoute';
import { getDeepLinkOptions } from './getDeepLinkOptions';
import { parseLinkPath } from './parseLinkPath';

function patternsOf({ screens }: DeeplinkOptions, parents: string[] = []): [string, string[]][] {
  return Object.entries(screens).flatMap(([name, entry]) =>
    typeof entry === 'string' ? [[entry, [...parents, name]]] : patternsOf(entry, [...parents, name]),
  );
}

const namesOf = (route?: DeeplinkRoute): string[] => (route ? [route.name, ...namesOf(route.child)] : []);

test('no pattern hides another, with or without its optional segments', () => {
  const options = getDeepLinkOptions();
  for (const [pattern, names] of patternsOf(options)) {
    for (const form of [pattern, pattern.replace(/\/:\w+\?/g, '')]) {
      const path = form.replace(/:\w+\??/g, '1');
      expect([path, namesOf(parseLinkPath(path, options))]).toEqual([path, names]);
    }
  }
});
