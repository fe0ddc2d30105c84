import { expect, type Page } from '@playwright/test';
import { bookFirstFreeTime } from './support/checkout';
import { press, tick } from './support/locators';
import { openLink } from './support/openLink';
import { people } from './support/people';
import { signIn } from './support/signIn';
import { test } from './support/test';

interface TypedText {
  person: keyof typeof people;
  open: (page: Page) => Promise<void>;
  /** The label of the text box, where the sheet has several. */
  textbox?: string;
  text: string;
  /** Opens the sheet again, if it doesn't come back with its screen. */
  reopen?: (page: Page) => Promise<void>;
}

const openHistory = async (page: Page) => {
  await openLink(page, 'my-profile/my-sessions', 'mySessions_next');
  await page.getByRole('tab', { name: 'Histórico' }).click();
};
const confirmBooking = (page: Page) => press(page, 'Confirmar agendamento');
const openJourneyRating = (page: Page) => press(page, /^Você concluiu uma jornada/);

const sheets: Record<string, TypedText> = {
  'why a series ends': {
    person: 'bruno',
    async open(page) {
      await openLink(page, 'my-profile/my-sessions', 'mySessions_next');
      await press(page, 'Recorrentes');
      await press(page, 'Encerrar');
      await press(page, /^Qual é o motivo/);
      await page.getByRole('radio', { name: 'Outro motivo' }).click();
    },
    text: 'Vou viajar',
  },
  'the CPF for a declaration': {
    person: 'bruno',
    async open(page) {
      await openHistory(page);
      await press(page, 'Pedir declaração');
    },
    textbox: 'CPF',
    text: '529.982',
  },
  'the data for an invoice': {
    person: 'bruno',
    async open(page) {
      await bookFirstFreeTime(page);
      await confirmBooking(page);
    },
    textbox: 'CPF ou CNPJ',
    text: '987.654',
    reopen: confirmBooking,
  },
  'a note about the day': {
    person: 'gabriela',
    async open(page) {
      await openLink(page, 'moodtracker', 'EMOTIONS_SCREEN');
      await press(page, 'Gratidão');
      await tick(page, 'Sono');
      await press(page, 'Escrever anotação');
    },
    text: 'Dormi bem.',
  },
  'what was bad about a session': {
    person: 'nina',
    async open(page) {
      await press(page, 'Não gostei');
      await page.getByRole('radio', { name: 'A conduta foi inadequada' }).click();
      await press(page, 'Enviar');
    },
    text: 'Não me senti bem.',
  },
  "a professional's rating": {
    person: 'ana',
    async open(page) {
      await openLink(page, 'professional/helena-martins', 'professionalDetails');
      await press(page, 'Avaliar');
      await page.getByRole('radio', { name: '4 de 5 estrelas' }).click();
    },
    text: 'Saio mais leve.',
    reopen: (page) => press(page, 'Avaliar'),
  },
  "a journey's rating": {
    person: 'ana',
    async open(page) {
      await press(page, /^Notificações/);
      await openJourneyRating(page);
      await press(page, 'Ruim');
      await tick(page, 'Outro motivo');
    },
    text: 'Faltou tempo.',
    reopen: openJourneyRating,
  },
};

test.beforeEach(({ page }) => page.emulateMedia({ reducedMotion: 'reduce' }));

for (const [what, { person, open, textbox, text, reopen }] of Object.entries(sheets)) {
  test(`${what}, half written, is still there after a link has covered it`, async ({ page }) => {
    await signIn(page, people[person]);
    await open(page);
    const field = page.getByRole('dialog').getByRole('textbox', { name: textbox });
    await field.fill(text);

    await openLink(page, 'sos', 'sos_home');
    await expect(page.getByRole('dialog')).toBeHidden();
    await press(page, 'Voltar');
    await reopen?.(page);

    await expect(field).toHaveValue(text);
  });
}
