import { expect } from '@playwright/test';
import { holdAnswer } from '../support/holdAnswer';
import { button, press } from '../support/locators';
import { field, newcomer, pressNext } from '../support/onboarding';
import { openLink } from '../support/openLink';
import { people } from '../support/people';
import { steer } from '../support/phone';
import { expectRoute, signIn } from '../support/signIn';
import { test } from '../support/test';

const BOOKING = '/services/checkout/cart';
const PROFILE = '/main/profile';
const LAST_SESSION = '/services/surveys/session/rating/last';

test('what was begun before an urgent-care call neither ends nor covers the call, and shows when it is over', async ({
  page,
  service,
}) => {
  test.slow();
  const call = page.frameLocator('[title="Atendimento urgente"]');
  await service.setFacts(people.nina, { urgentCare: 'queue' });
  await service.writeNull({ path: PROFILE, method: 'GET', times: 'always' }, 'birthdate');
  // Nina is asked about her first session as soon as the app knows of it.
  const tellOfSession = await holdAnswer(page, LAST_SESSION);
  await signIn(page, people.nina);

  const book = await holdAnswer(page, BOOKING);
  await page.getByRole('tab', { name: 'Buscar' }).click();
  // In the evening today has no free time left.
  await press(page, 'Próximo dia');
  await page
    .getByTestId(/-schedule-appointment-0$/)
    .first()
    .click();

  await openLink(page, 'complete-profile', 'modals_CompleteProfileScreen');
  const save = await holdAnswer(page, PROFILE);
  for (const [part, digits] of Object.entries(newcomer.birthday)) await field(page, part).fill(digits);
  await pressNext(page);

  await openLink(page, 'sos', 'sos_home');
  await press(page, 'Falar com alguém agora');
  await call.getByRole('button', { name: 'Simular: alguém atende' }).click();
  await expect(call.getByText('Atendimento em andamento')).toBeVisible();
  const before = await page.screenshot();

  await Promise.all([tellOfSession(), book(), save()]);
  for (let second = 1; second <= 5; second++) {
    await page.waitForTimeout(1000);
    expect((await page.screenshot()).equals(before), `the call after ${second} s`).toBe(true);
  }

  await call.getByRole('button', { name: 'Encerrar atendimento' }).click();
  await expect(call.getByText('Atendimento encerrado')).toBeVisible();
  await button(page, 'Fechar').click();
  expect(await service.requests(PROFILE, 'PUT')).toHaveLength(1);
  await expectRoute(page, 'CHECKOUT_SUMMARY');
  await steer(page, 'navigation', 'navigate', 'DASHBOARD_HOME');
  await expect(button(page, 'Gostei')).toBeVisible();
});
