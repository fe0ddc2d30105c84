import { expect, type Page } from '@playwright/test';
import { payForBooking } from './support/checkout';
import { press, tick } from './support/locators';
import { openLink } from './support/openLink';
import { people } from './support/people';
import { expectRoute, signIn } from './support/signIn';
import { test } from './support/test';
import { dragDown } from './support/touch';

const SEARCH = '/services/customer/matchmaking/search';
const RESULTS = 'MATCHMAKING_MATCH_RESULTS';

const names = (page: Page) => page.getByTestId('MatchmakingTestID-ProfessionalCard').getByTestId('professional-name');
const next = (page: Page, step: string) => page.getByTestId(`MatchmakingTestID-${step}Step-next-button`).click();

/** Taps each slider in the third of its level. */
async function weigh(page: Page, levels: number[]) {
  for (const [index, level] of levels.entries()) {
    await page
      .getByRole('slider')
      .nth(index)
      .click({ position: { x: 50 + level * 120, y: 22 } });
  }
  await next(page, 'Importance');
}

test('a few questions lead to three professionals who fit, and on to a booked time', async ({ page }) => {
  // A press on a card that is still opening would land beside its button.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page, people.ana);
  await openLink(page, 'matchmaking?from=push', 'MATCHMAKING_WELCOME');
  await press(page, 'Começar');
  await tick(page, /^Sinto ansiedade/);
  await next(page, 'Reason');
  await weigh(page, [2, 0, 0, 0]);
  await press(page, 'Gênero');
  await tick(page, 'Mulher cis');
  await next(page, 'Preferences');
  await page.getByRole('radio', { name: /^Já sei/ }).click();
  await next(page, 'Approaches');
  await tick(page, 'Atenção plena');
  await next(page, 'ApproachTypes');

  await expectRoute(page, RESULTS);
  await expect(names(page)).toHaveCount(3);
  const helena = page.getByTestId('MatchmakingTestID-ProfessionalCard').filter({ hasText: 'Helena Martins' });
  await expect(helena.getByRole('button', { name: /^Remover/ })).toBeVisible();
  await press(page, 'Agendar sessão com Helena Martins');
  await expectRoute(page, 'professionalDetails');
  await page.goBack();
  await expectRoute(page, RESULTS);
  await press(page, 'Agendar sessão com Helena Martins');
  // Today's times may be over.
  await page.getByTestId('next-day-picker').click();
  await page.getByRole('button', { name: /08:00/ }).click();
  await payForBooking(page);
});

test('the answers outlive a failed search and a restart, bring more pages, and can be changed', async ({
  page,
  service,
}) => {
  await signIn(page, people.ana);
  await openLink(page, 'matchmaking', 'MATCHMAKING_WELCOME');
  await press(page, 'Começar');
  await tick(page, /^Busco dormir/);
  await next(page, 'Reason');
  await service.fail(SEARCH);
  await weigh(page, [0, 0, 0, 0]);
  await press(page, /Tentar/i);
  await expect(names(page)).toHaveCount(3);
  const firstPage = await names(page).allTextContents();

  await press(page, 'Ver outras indicações');
  await expect(names(page).filter({ hasText: firstPage[0] })).toHaveCount(0);
  await expect(names(page)).toHaveCount(3);
  await press(page, 'Buscar por conta própria');
  await expectRoute(page, 'SearchProfessional');

  await page.reload();
  await expectRoute(page, 'DASHBOARD_HOME');
  await openLink(page, 'matchmaking', RESULTS);
  await expect(names(page)).toHaveText(firstPage);

  await press(page, 'Editar respostas');
  await expect(page.getByRole('checkbox', { name: /^Busco dormir/ })).not.toBeChecked();
  await page.getByTestId('MatchmakingTestID-FormScreen-drop-out-button').click();
  await expectRoute(page, 'DASHBOARD_HOME');
});

test('a finger that scrolls the page over a slider answers nothing', async ({ page }) => {
  await signIn(page, people.ana);
  await openLink(page, 'matchmaking', 'MATCHMAKING_WELCOME');
  await press(page, 'Começar');
  await tick(page, /^Sinto ansiedade/);
  await next(page, 'Reason');
  const slider = page.getByRole('slider', { name: 'Idade', exact: true });
  await slider.tap({ position: { x: 60, y: 22 } });
  await expect(slider).toHaveAttribute('aria-valuetext', 'Tanto faz');

  const { x = 0, y = 0 } = (await slider.boundingBox()) ?? {};
  await dragDown(page, { x: x + 300, y: y + 22 }, 60);
  await expect(slider).toHaveAttribute('aria-valuetext', 'Tanto faz');
});

test('after the triage, professionals are recommended, narrowed by gender and opened', async ({ page }) => {
  await signIn(page, people.ana);
  await page.evaluate(() =>
    Reflect.get(globalThis, 'velmori').navigation.navigate('triage_recon_professional', {
      contextVariables: { 'steppedCare.motivation': 'reason:stress' },
    }),
  );
  const card = (name: string) => page.getByRole('button', { name });
  await expect(card('Helena Martins')).toBeVisible();
  await press(page, 'Escolher gênero');
  await page.getByRole('radio', { name: 'Homens' }).click();
  await expect(card('Helena Martins')).toHaveCount(0);
  await card('Rafael Albuquerque').click();
  await expectRoute(page, 'professionalDetails');
  await page.goBack();
  await press(page, 'Fechar');
  await expectRoute(page, 'DASHBOARD_HOME');
});
