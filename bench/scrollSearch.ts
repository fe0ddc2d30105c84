import type { Browser } from '@playwright/test';
import { SearchResultScreenTestIDs } from 'app/components/professional/SearchTestIDs';
import { openPhone, type Subject } from './openPhone';

const FRAME_MS = 1000 / 60;
const RESULTS = 200;
const MAX_SWIPES = 200;
const SWIPE = { x: 200, y: 500, yDistance: -1500, speed: 2500, gestureSourceType: 'mouse' } as const;

/** Swipes through two hundred results, whose pages and times load meanwhile. Answers the percentage of frames lost. */
export async function scrollSearch(browser: Browser, subject: Subject): Promise<number> {
  const { page, devTools } = await openPhone(browser, subject, { slowdown: 1 });
  // A card asks for its free times when it is drawn.
  const drawn = new Set<string>();
  page.on('request', (request) => request.url().includes('availabilitySlots') && drawn.add(request.url()));

  await page.goto('/');
  await page.getByRole('tab', { name: /^Buscar/ }).click();
  await page.getByTestId(SearchResultScreenTestIDs.ProfessionalCard).first().hover();

  const recording = await page.evaluateHandle(() => {
    const times: number[] = [];
    function onFrame(time: number) {
      times.push(time);
      requestAnimationFrame(onFrame);
    }
    requestAnimationFrame(onFrame);
    return times;
  });
  for (let swipes = 0; drawn.size < RESULTS; swipes++) {
    if (swipes === MAX_SWIPES) throw new Error(`The search ended after ${drawn.size} results`);
    await devTools.send('Input.synthesizeScrollGesture', SWIPE);
  }

  const frames = await recording.jsonValue();
  await page.context().close();
  const dueFrames = Math.round((Math.max(...frames) - Math.min(...frames)) / FRAME_MS) + 1;
  return Math.max(0, 100 * (1 - frames.length / dueFrames));
}
