import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import {
  PROFESSIONAL_DETAILS_NAV,
  PROFESSIONAL_DETAILS_SCREEN,
  type ProfessionalDetailsParams,
} from 'app/navigation/routes/professional-profile';
import { PixelRatio } from 'react-native';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { tracked } from 'testing/tracked';

const helena = { id: 1, slug: 'helena', displayName: 'Helena Martins', rating: { value: 5, total: 9 } };
const rafael = { id: 2, slug: 'rafael', displayName: 'Rafael Lima', description: 'Escuto com calma.' };
const comments = (count: number) => ({
  json: {
    ratings: Array.from({ length: count }, (_, id) => ({
      id,
      value: 5,
      comment: `Comentário ${id}`,
      profile: { displayName: `Lia${id} Nogueira` },
    })),
  },
});

async function open(params: ProfessionalDetailsParams) {
  await act(async () =>
    NavigationService.navigateNested(PROFESSIONAL_DETAILS_NAV, PROFESSIONAL_DETAILS_SCREEN, params),
  );
  await settle(500);
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle(500);
}

beforeEach(async () => {
  jest.useFakeTimers();
  quietLogger();
  fakeHttp.on('GET', '/professionals/slug/helena', { json: helena });
  fakeHttp.on('GET', '/professionals/2', { json: rafael });
  fakeHttp.on('GET', '/professionals/ratings', comments(3));
  fakeHttp.on('GET', '/professionals/availabilitySlots', { json: { availabilitySlots: [], total: 0 } });
  await createAccountStore();
  await renderNavigation();
  await act(async () => NavigationService.navigate(MAIN_SCREEN));
});

test('the slug wins over the id, and the view is reported once with its origin', async () => {
  await open({ slug: 'helena', id: 2, selectedSubscriptionId: 'plan', from: 'search' });

  expect(screen.getByText(/Helena Martins/)).toBeOnTheScreen();
  expect(fakeHttp.requests('GET', '/professionals/slug/helena').map(({ url }) => new URL(url).search)).toEqual([
    '?rawEducation=true&subscriptionId=plan',
  ]);
  expect(tracked('at_search_profile_professional')).toMatchObject([{ interaction: 'view', from: 'search' }]);
});

test('a profile that changes to another professional never shows the first again, even after a failure', async () => {
  await open({ slug: 'helena' });
  fakeHttp.once('GET', '/professionals/2', { status: 500 });
  await open({ id: 2 });
  expect(screen.queryByText(/Helena Martins/)).toBeNull();

  await press(/tentar/i);
  expect(screen.getByText(/Rafael Lima/)).toBeOnTheScreen();
});

test('a failed load is not shown as "no comments"; four or more can all be opened, under first names', async () => {
  fakeHttp.once('GET', '/professionals/ratings', { status: 500 });
  await open({ slug: 'helena' });
  expect(screen.queryByText('Ainda não há comentários.')).toBeNull();

  fakeHttp.once('GET', '/professionals/ratings', comments(4));
  await press('Tentar de novo');
  expect(screen.getByText('Ver todos', { includeHiddenElements: true })).toBeOnTheScreen();
  await press('Ver todos os comentários (4)');
  expect(screen.getByText('Comentário 3')).toBeOnTheScreen();
  expect(screen.getByText('Lia3')).toBeOnTheScreen();
});

test.each([
  [4, undefined],
  [5, 3],
])('a description of %d lines is cut to %s', async (lines, shownLines) => {
  await open({ id: 2 });
  const height = lines * 22 * PixelRatio.getFontScale();
  fireEvent(screen.getByText(rafael.description), 'layout', { nativeEvent: { layout: { height } } });
  expect(screen.getByText(rafael.description).props.numberOfLines).toBe(shownLines);
});

test.each([
  ['profile', '/professionals/slug/helena'],
  ['comments', '/professionals/ratings'],
])('an answer without the %s is a failure', async (_what, path) => {
  fakeHttp.once('GET', path, { json: {} });
  await open({ slug: 'helena' });
  await press(/tentar/i);
  expect(screen.getByText('Ver todos os comentários (3)')).toBeOnTheScreen();
});

test('a profile that is gone does not blame the connection', async () => {
  fakeHttp.once('GET', '/professionals/2', { status: 404 });
  await open({ id: 2 });
  expect(screen.getByText(/não está mais disponível/)).toBeOnTheScreen();
});
