import { delay } from 'app/utils/delay';
import { incomingLinks } from './incomingLinks';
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

test('app links come back, web addresses leave', async () => {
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
