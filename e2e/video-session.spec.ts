import { expect, type Page } from '@playwright/test';
import { seedAppointments } from 'local-service/data/appointments';
import { expectCall, hangUp } from './support/call';
import { openStory } from './support/catalogue';
import { holdAnswer } from './support/holdAnswer';
import { openLink } from './support/openLink';
import { people } from './support/people';
import { steer } from './support/phone';
import { signIn } from './support/signIn';
import { recorded, test } from './support/test';

const openSession = (page: Page, id: number | string) =>
  steer(page, 'incomingLinks', 'deliver', `velmori://session/${id}`);

async function interactions(page: Page, event: string) {
  const sent = (await recorded(page, 'productAnalytics')).filter(({ args }) => args[0] === event);
  return sent.map(({ args }) => Reflect.get(Object(args[1]), 'interaction'));
}

test('the link of a session is refused before its hour, and then opens a call that is left only on purpose', async ({
  page,
  service,
}) => {
  const session = seedAppointments(new Date()).findLast(({ userId }) => userId === 'ana');
  if (!session) throw new Error('Ana has no session');
  await signIn(page, people.ana);
  await openSession(page, session.id);
  await expect(page.getByText('só pode ser iniciada perto do horário')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await service.moveClock((Date.parse(session.startsAt) - Date.now()) / 60_000);
  await service.fail('/call/external_api.js');
  await openSession(page, session.id);
  await expect(page.getByText('Ocorreu um erro desconhecido')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  const openRoom = await holdAnswer(page, '/call/room');
  await openSession(page, session.id);
  await expect(page.frameLocator('[title="Sessão por vídeo"]').getByText('Preparando sua sessão')).toBeVisible();
  await openRoom();
  await expectCall(page);
  await expect(page.getByRole('tab', { name: 'Perfil' })).toBeHidden();
  // This screen opens beneath the call, and has an answer of its own to the back key.
  await openLink(page, 'recurrence/custom/success', 'RECURRING_CUSTOM_SCHEDULE_SUCCESS');
  await page.goBack();
  await page.getByRole('button', { name: 'Continuar na sessão' }).click();
  await hangUp(page);
  await expect(page.getByTestId('VideoConference')).toBeHidden();
  await expect
    .poll(() => interactions(page, 'at_session_vc_client'))
    .toEqual(['start', 'start', 'start', 'joined', 'hangup']);
});

test("a professional's video plays, and reports that it does", async ({ page }) => {
  await openStory(page, 'Video player and remote drawing');
  await page.frameLocator('[title="Vídeo de apresentação"]').getByLabel('Vídeo de demonstração').press('Space');
  await expect.poll(() => interactions(page, 'at_profile_professional_video')).toEqual(['playing']);
});

test('a video that never comes can be asked for again, and one that the site refuses says so itself', async ({
  page,
  service,
}) => {
  await service.fail('/video-site/player.js');
  await openStory(page, 'Video player and remote drawing');
  await expect(page.getByText('Não conseguimos carregar o vídeo.')).toBeVisible();

  await service.fail('/video-site/video');
  await page.getByRole('button', { name: 'Tentar de novo' }).click();
  await expect(page.frameLocator('[title="Vídeo de apresentação"]').getByText('Vídeo indisponível')).toBeVisible();
  // It would lie over the player's link to the site.
  await expect(page.getByTestId('LoadingSpinner')).toBeHidden();
});
