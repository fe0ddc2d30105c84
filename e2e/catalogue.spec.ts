import { expect, type Locator, type Page } from '@playwright/test';
import { openStory } from './support/catalogue';
import { button } from './support/locators';
import { people } from './support/people';
import { signIn } from './support/signIn';
import { recorded, test } from './support/test';
import { dragDown } from './support/touch';

test('every page of the catalogue draws, and fits or scrolls', async ({ page }) => {
  test.slow();
  await page.goto('/#/open?link=velmori://storybook');
  const entries = page.getByTestId('catalogue-entry');
  const story = page.getByTestId('catalogue-story');
  const outOfReach = () => story.evaluate((frame) => frame.scrollHeight - frame.clientHeight);
  await expect(entries.first()).toBeVisible();

  for (const title of await entries.evaluateAll((all) => all.map((entry) => entry.ariaLabel ?? ''))) {
    await page.getByRole('button', { name: title, exact: true }).click();
    // The frame around a story is there also when the story draws nothing.
    await expect(story.locator('> * > *').filter({ visible: true }).first(), title).toBeVisible();
    await expect.poll(outOfReach, title).toBe(0);
    await page.goBack();
  }

  expect((await recorded(page, 'crashReporter')).filter(({ call }) => call === 'exception')).toEqual([]);
});

test('an ordinary start runs nothing of the catalogue, whose code waits in the late script', async ({ page }) => {
  /** Whether the module that holds the catalogue's index has run. */
  async function hasIndexRun(visit: () => Promise<void>) {
    await page.coverage.startJSCoverage();
    await visit();
    const scripts = await page.coverage.stopJSCoverage();
    const script = scripts.find(({ source }) => source?.includes('Week Emoticons Line chart'));
    const place = script?.source?.indexOf('Week Emoticons Line chart') ?? -1;
    const around = (script?.functions ?? [])
      .flatMap(({ ranges }) => ranges)
      .filter(({ startOffset, endOffset }) => startOffset <= place && place < endOffset);
    expect(around).not.toEqual([]);
    return around.every(({ count }) => count > 0);
  }
  async function visitProfile() {
    await signIn(page, people.ana);
    await page.getByRole('tab', { name: 'Perfil' }).click();
    await expect(button(page, 'StoryBook UI')).toBeVisible();
  }

  expect(await hasIndexRun(visitProfile)).toBe(false);
  expect(
    await hasIndexRun(async () => {
      await page.reload();
      await page.getByRole('tab', { name: 'Perfil' }).click();
      await button(page, 'StoryBook UI').click();
      await expect(page.getByTestId('catalogue-entry').first()).toBeVisible();
    }),
  ).toBe(true);

  await button(page, 'Leave the catalogue').click();
  await expect(button(page, 'StoryBook UI')).toBeVisible();
});

test("a story's controls feed its component, and copy it", async ({ page }) => {
  await openStory(page, 'OneTimeCode Input');
  await button(page, 'Controls').click();
  await page.getByRole('textbox', { name: 'Error Message' }).fill('Código errado');
  await expect(page.getByText('Código errado')).toBeVisible();

  await button(page, 'Copy component').click();
  expect((await recorded(page, 'clipboard'))[0]?.args[0]).toContain('error={"Código errado"} disabled={false}');
});

test('a loading button narrows to its spinner, and widens again', async ({ page }) => {
  await openStory(page, 'Buttons');
  const schedule = button(page, 'Agendar sessão');
  const width = async () => (await boxOf(schedule)).width;
  const widthAtRest = await width();

  await schedule.tap();
  await expect.poll(width).toBe(48);
  await expect(schedule.getByRole('progressbar')).toBeVisible();

  await button(page, 'Parar').tap();
  await expect.poll(width).toBe(widthAtRest);
  await expect(schedule).toHaveText('Agendar sessão');
});

test('a sheet springs back from a short drag, and closes by a long one and by Escape', async ({ page }) => {
  await openStory(page, 'Sheet');
  const opener = button(page, 'As high as its content');
  const sheet = page.getByRole('dialog', { name: 'Uma pausa' });

  await opener.tap();
  await dragSheetDown(sheet, 30);
  await expectAtRest(sheet);
  await dragSheetDown(sheet, 200);
  await expect(sheet).toBeHidden();

  await opener.press('Enter');
  await expectAtRest(sheet);
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(opener).toBeFocused();
});

test('a tap on the backdrop closes a sheet and does not reach the page', async ({ page }) => {
  await openStory(page, 'Sheet');
  const sheet = page.getByRole('dialog', { name: 'Uma pausa' });
  const covered = await boxOf(button(page, 'Two snap heights'));

  await button(page, 'As high as its content').tap();
  await expectAtRest(sheet);
  await page.touchscreen.tap(covered.x + 20, covered.y + 20);

  await expect(sheet).toBeHidden();
  await expect(page.getByRole('dialog', { name: 'Horários' })).toBeHidden();
});

test('the list of countries fills the room above the keyboard, and finds a name without its accents', async ({
  page,
}) => {
  const keyboardHeight = 300;
  await openStory(page, 'Phone Input');
  await page.getByTestId('CountryPicker').first().tap();
  const search = page.getByPlaceholder('Busque por seu país');
  await expect(search).toBeFocused();
  const { y: top } = await boxOf(search);

  await showKeyboard(page, keyboardHeight);
  const list = page.getByRole('dialog').getByRole('radiogroup');
  await expect.poll(() => gapBelow(list)).toBe(keyboardHeight);
  expect((await boxOf(search)).y).toBe(top);

  await search.pressSequentially('africa');
  await list.getByRole('radio').first().tap();
  await expect(page.getByTestId('CountryPicker').first()).toHaveAccessibleName(/África do Sul/);
});

test('a masked field keeps the caret where the digit was typed or deleted', async ({ page }) => {
  await openStory(page, 'Field variants');
  const cpf = page.getByRole('textbox', { name: 'CPF' });
  await cpf.pressSequentially('1234567');
  await cpf.evaluate((field: HTMLInputElement) => field.setSelectionRange(2, 2));

  await page.keyboard.type('98');
  await expect(cpf).toHaveValue('129.834.567');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('0');
  await expect(cpf).toHaveValue('129.034.567');
});

test('the code boxes take a paste, and backspace deletes one digit at a time', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openStory(page, 'OneTimeCode Input');
  const box = (number: number) => page.getByLabel(`Código de ativação ${number}`).first();
  const code = page.getByLabel('Código de ativação completo').first();

  await page.evaluate(() => navigator.clipboard.writeText('482-196'));
  await box(1).click();
  await page.keyboard.press('ControlOrMeta+V');
  await expect(code).toHaveValue('482196');
  await expect(box(6)).toBeFocused();

  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await expect(code).toHaveValue('4821');
  await expect(box(4)).toBeFocused();
});

test('a date and a time are picked in Portuguese, on a clock of 24 hours', async ({ page }) => {
  await openStory(page, 'DatePicker');
  const choose = (name: string, label: string) => page.getByRole('combobox', { name }).selectOption({ label });

  await button(page, /^Date Picker:/).tap();
  await choose('ano', '2031');
  await choose('mês', 'janeiro');
  await choose('dia', '31');
  await choose('mês', 'fevereiro');
  await button(page, 'Confirmar').tap();

  await button(page, /^Time Picker:/).tap();
  await choose('hora', '21');
  await choose('minuto', '05');
  await button(page, 'Confirmar').tap();

  await expect(button(page, 'Date Picker: 28/02/2031')).toBeVisible();
  await expect(button(page, 'Time Picker: 21:05')).toBeVisible();
});

test('a picture as wide as its place keeps its shape', async ({ page }) => {
  await openStory(page, 'Pictures');
  for (const picture of [page.getByTestId('bundled-picture'), page.getByTestId('remote-picture')]) {
    await expect(picture).toBeVisible();
    const ownRatio = await picture.locator('img').evaluate(async (file: HTMLImageElement) => {
      await file.decode();
      return file.naturalWidth / file.naturalHeight;
    });
    const { width, height } = await boxOf(picture);
    expect(width / height).toBeCloseTo(ownRatio, 1);
  }
});

test('a popover opens beside an anchor that was scrolled into sight, and Escape closes it', async ({ page }) => {
  await openStory(page, 'Popover');
  const anchor = button(page, 'Popover at the right');
  const bubble = page.getByRole('alert');

  await anchor.tap();
  const middleOf = async (element: Locator) => {
    const { y, height } = await boxOf(element);
    return Math.round(y + height / 2);
  };
  await expect.poll(() => middleOf(bubble)).toBe(await middleOf(anchor));

  await page.keyboard.press('Escape');
  await expect(bubble).toBeHidden();
});

function boxOf(element: Locator) {
  return element.evaluate((node): DOMRect => node.getBoundingClientRect().toJSON());
}

function gapBelow(element: Locator) {
  return element.evaluate((node) => Math.round(innerHeight - node.getBoundingClientRect().bottom));
}

function expectAtRest(sheet: Locator) {
  return expect.poll(() => gapBelow(sheet)).toBe(0);
}

async function dragSheetDown(sheet: Locator, distance: number) {
  await expectAtRest(sheet);
  const { x, y, width } = await boxOf(sheet);
  await dragDown(sheet.page(), { x: x + width / 2, y: y + 10 }, distance, {
    beforeRelease: async () => expect(await gapBelow(sheet), 'the sheet follows the finger').toBeLessThan(0),
  });
}

/** A desktop browser has no keyboard on its screen. This is all that a page learns of a phone's. */
function showKeyboard(page: Page, height: number) {
  return page.evaluate((covered) => {
    Object.defineProperty(visualViewport, 'height', { value: innerHeight - covered });
    visualViewport?.dispatchEvent(new Event('resize'));
  }, height);
}

test('a pager that fits its page grows and shrinks with it, and keeps what was typed', async ({ page }) => {
  await openStory(page, 'Step flow');
  const height = async () => (await boxOf(page.getByTestId('steps'))).height;
  const comment = page.getByRole('textbox', { name: 'Escreva aqui' });
  const lowHeight = await height();

  await button(page, 'Próximo passo').click();
  await comment.fill('Foi boa.\nDormi melhor.');
  expect(await height()).toBeGreaterThan(lowHeight + 100);

  await button(page, 'Passo anterior').click();
  await expect.poll(height).toBe(lowHeight);
  await button(page, 'Próximo passo').click();
  await expect(comment).toHaveValue('Foi boa.\nDormi melhor.');
});
