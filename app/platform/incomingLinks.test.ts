import { delay } from 'app/utils/delay';
import { incomingLinks, incomingLinksControl } from './incomingLinks';
import { urlOpener } from './urlOpener';

async function linksHeardWhile(work?: () => Promise<void>) {
  const links: unknown[] = [];
  const unsubscribe = incomingLinks.subscribe({
    onOpenComplete: ({ params }) => links.push(params?.['+non_branch_link']),
  });
  await work?.();
  await delay(0);
  unsubscribe();
  return links;
}

test('the app opens its own links itself, and hands web addresses to the phone', async () => {
  const links = await linksHeardWhile(async () => {
    await urlOpener.open('https://exemplo.com.br');
    await urlOpener.open('velmori://search');
  });
  expect(links).toEqual(['velmori://search']);
});

test('a link that came before anybody listened is reported once', async () => {
  incomingLinks.deliver('velmori://diary');
  await delay(0);
  expect(await linksHeardWhile()).toEqual(['velmori://diary']);
  expect(await linksHeardWhile()).toEqual([]);
});

test('on Android a return that repeats the last link opens nothing; the first link of a new window opens', async () => {
  const params = { '+non_branch_link': 'velmori://diary' };
  const opened = { uri: 'velmori://diary', params };
  const heard = (...opens: object[]) => linksHeardWhile(async () => opens.forEach(incomingLinksControl.report));
  expect(await heard(opened, { params }, opened)).toHaveLength(2);
  expect(await heard({ params }, { params })).toHaveLength(1);
});
