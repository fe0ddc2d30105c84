import { expect, type Locator, type Page } from '@playwright/test';
import { bookFirstFreeTime, payForBooking } from './support/checkout';
import { answerForm } from './support/forms';
import { button, field, tick } from './support/locators';
import { openLink } from './support/openLink';
import { people } from './support/people';
import { setUpNotifications } from './support/phone';
import { expectRoute, greeting, signIn, signOut, submitLogin } from './support/signIn';
import { test } from './support/test';

/** Whatever Ana types holds this word. */
const SECRET = 'jabuticaba';
/** That word, her name, documents, phone, address and card, her filter and her favourites. */
const HERS = new RegExp(
  `${SECRET}|\\bana1?\\b|Ribeiro|111\\.?444|98765-?0001|1992-03-14|Paulista|final 4242|Libras|targetUserId`,
  'i',
);
/** The library names these as authors too, so they tell of Ana only on a person's own screens. */
const HER_PROFESSIONALS = /Helena|Luana|Camila/;

const goHome = (page: Page) => openLink(page, 'dashboard', 'DASHBOARD_HOME');

async function recordMood(page: Page) {
  await openLink(page, 'moodtracker', 'EMOTIONS_SCREEN');
  await button(page, 'Alegria').click();
  await tick(page, 'Lazer');
  await button(page, 'Escrever anotação').click();
  await field(page, 'Anotação').fill(SECRET);
  await page.getByTestId('ReasonsScreenTestID.NoteModalSave').click();
  await page.getByTestId('ReasonsScreenTestID.ButtonSendMoodTracker').click();
  await button(page, /criar lembrete/i).click();
  await page.getByRole('switch', { name: 'Lembrar todos os dias' }).click();
  await expect(page.getByRole('switch', { name: 'Lembrar todos os dias' })).toBeChecked();
}

async function bookAndAnswer(page: Page) {
  await bookFirstFreeTime(page, 'Camila Nascimento');
  await payForBooking(page);
  await button(page, 'Responder perguntas').click();
  await tick(page, 'Outro motivo');
  await button(page, 'Continuar').click();
  await field(page, 'Outro motivo').fill(SECRET);
  await button(page, 'Continuar').click();
}

async function search(page: Page) {
  await openLink(page, 'main/search-professionals', 'SearchProfessional');
  await button(page, /^Filtros/).click();
  await button(page, /^Idioma/).click();
  await tick(page, 'Libras');
  await button(page, /^Ver resultados/).click();
  await button(page, /^Buscar Profissionais/i).click();
  await page.getByRole('textbox').fill(SECRET);
  await page.keyboard.press('Enter');
  await openLink(page, 'bookmarks');
  await expect(button(page, 'Ver o perfil de Luana Figueiredo')).toBeVisible();
}

async function beginMatchmaking(page: Page) {
  await openLink(page, 'matchmaking', 'MATCHMAKING_WELCOME');
  await button(page, 'Começar').click();
  await tick(page, /^Busco dormir/);
  await page.getByTestId('MatchmakingTestID-ReasonStep-next-button').click();
}

async function answerQuestionnaires(page: Page) {
  await openLink(page, 'content/53');
  await page.getByTestId('call-to-action').click();
  await answerForm(page, -1);
  await expectRoute(page, 'EXERCISE_RESULT');
  await openLink(page, 'triage/pellix?flowId=100', 'conciergeTriage');
  await field(page, 'Sua resposta').fill(SECRET);
  await button(page, 'Enviar resposta').click();
  await expect(button(page, /Inserir Data/)).toBeVisible();
}

async function write(page: Page) {
  for (const [link, title] of [
    ['chat/101', 'Conversa'],
    ['orlin', 'Conversa com Orlin'],
  ] as const) {
    await openLink(page, link);
    const conversation = page.frameLocator(`[title="${title}"]`);
    await conversation.getByRole('textbox').fill(SECRET);
    await conversation.getByRole('button', { name: 'Enviar' }).click();
    await expect(conversation.getByText(SECRET)).toBeVisible();
  }
}

async function keepAndListen(page: Page) {
  await openLink(page, 'library/search');
  await field(page, 'Buscar na biblioteca').fill(SECRET);
  await page.keyboard.press('Enter');
  await openLink(page, 'content/30');
  await button(page, /favoritos/).click();
  await button(page, 'Ouvir agora').click();
  await expect(page.getByTestId('MiniPlayer')).toBeVisible();
}

/** The entries of every storage of the browser that tell of Ana. */
async function storedOfHers(page: Page): Promise<string[]> {
  const { cookies, origins } = await page.context().storageState({ indexedDB: true });
  const ofTheTab = await page.evaluate(() => Object.entries(sessionStorage));
  const entries = [...cookies, ...origins.flatMap((origin) => Object.values(origin).flat()), ...ofTheTab];
  return entries.map((entry) => JSON.stringify(entry)).filter((text) => HERS.test(text));
}

/** Each screen that Ana has filled, with what it shows once it has loaded for somebody new. */
const ownScreens = (page: Page): [link: string, loaded: Locator][] => [
  ['my-profile', page.getByText(people.fabio.email)],
  ['sessions', page.getByText('Você não tem sessões agendadas')],
  ['bookmarks', page.getByText('Você ainda não possui pessoas especialistas favoritadas.')],
  ['bookmarks/content', page.getByText('Você ainda não adicionou conteúdos.')],
  ['notifications', page.getByText('Nada por aqui ainda.')],
  ['journeys', page.getByText('Você ainda não tem jornadas')],
  ['diary/settings', page.getByRole('switch', { checked: false })],
  ['library/search', page.getByText('Buscas populares')],
  ['triage/pellix?flowId=100', field(page, 'Sua resposta')],
  ['orlin', page.frameLocator('[title="Conversa com Orlin"]').getByText('Olá, Fábio!')],
  ['chat', page.frameLocator('[title="Meus Chats"]').getByText(/conversa/i)],
];

/** All text of the app, also that of covered screens and framed pages. */
async function shownText(page: Page): Promise<string> {
  const texts = await Promise.all(page.frames().map((frame) => frame.locator('body').allInnerTexts()));
  return texts.join();
}

test('after Ana has used everything and signed out, Fábio finds nothing of hers', async ({ page }) => {
  test.slow();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await setUpNotifications(page, { permission: 'granted' });
  await signIn(page, people.ana);
  for (const use of [bookAndAnswer, recordMood, search, beginMatchmaking, answerQuestionnaires, write, keepAndListen]) {
    await test.step(use.name, () => use(page));
    await goHome(page);
  }
  for (const link of ['notifications', 'journeys', 'sessions']) await openLink(page, link);
  await expect(button(page, /^Sessão com Helena/)).toBeVisible();
  await goHome(page);
  expect((await storedOfHers(page)).join()).toContain(SECRET);

  await signOut(page);
  await button(page, 'Já tenho conta').click();
  await submitLogin(page, people.fabio);
  await expect(greeting(page, 'Fábio')).toBeVisible();
  await expect(page.getByTestId('MiniPlayer')).toBeHidden();
  expect(await shownText(page)).not.toMatch(HERS);
  // Checked before Fábio's own screens load, which would write over what is left.
  await expect.poll(() => storedOfHers(page)).toEqual([]);

  await openLink(page, 'diary', 'MOODTRACKER_DIARY_RECORDS');
  await expect(button(page, /registrar emoção/i)).toBeVisible();
  await expect(button(page, /\d registros?$/)).toHaveCount(0);

  for (const [link, loaded] of ownScreens(page)) {
    await openLink(page, link);
    await expect(loaded.first()).toBeVisible();
    const text = await shownText(page);
    expect(text, link).not.toMatch(HERS);
    expect(text, link).not.toMatch(HER_PROFESSIONALS);
  }

  await openLink(page, 'matchmaking', 'MATCHMAKING_WELCOME');
  await button(page, 'Começar').click();
  await expect(page.getByRole('checkbox', { name: /^Busco dormir/ })).not.toBeChecked();
  await openLink(page, 'main/search-professionals', 'SearchProfessional');
  await expect(button(page, 'Filtros')).toBeVisible();
  await button(page, /^Buscar Profissionais/i).click();
  await expect(page.getByRole('textbox')).toBeEmpty();
  await expect(page.getByText(SECRET)).toHaveCount(0);
  expect(await storedOfHers(page)).toEqual([]);
});
