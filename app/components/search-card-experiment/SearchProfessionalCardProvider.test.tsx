import { act, renderHook } from '@testing-library/react-native';
import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import { recorded } from 'app/platform/recorder';
import { useContext } from 'react';
import { SearchProfessionalCardContext } from './SearchProfessionalCardContext';
import { SearchProfessionalCardProvider } from './SearchProfessionalCardProvider';

async function renderExperiment() {
  const { result } = renderHook(() => useContext(SearchProfessionalCardContext), {
    wrapper: SearchProfessionalCardProvider,
  });
  await act(async () => {});
  return result;
}

test.each([
  ['new', true],
  ['current', false],
  ['A', false],
])('the variant "%s" shows the new card: %s', async (variant, isNewCard) => {
  fakeRemoteValues({ SEARCH_PROFESSIONAL_CARD_TEST_AB: variant });
  expect((await renderExperiment()).current?.isExpVariantAEnabled).toBe(isNewCard);
});

test('only a booking from one of the measured places completes the experiment', async () => {
  const experiment = (await renderExperiment()).current?.experiment;

  await act(async () => {
    experiment?.start({ page: 1 });
    experiment?.complete();
    experiment?.complete({ from: 'deeplink' });
    experiment?.complete({ from: 'search_screen', cartId: 7 });
  });

  expect(recorded('productAnalytics').map(({ args }) => args)).toEqual([
    ['exp_search_prof_card_start', { page: 1 }],
    ['exp_search_prof_card_end', { from: 'search_screen', cartId: 7 }],
  ]);
});
