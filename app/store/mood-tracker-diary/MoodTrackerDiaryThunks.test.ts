import { waitFor } from '@testing-library/react-native';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { MoodTrackerDiaryThunks } from './MoodTrackerDiaryThunks';
import { moodTrackerCounterSelector } from './moodTrackerSelectors';

const DAY = '2024-03-10T12:00:00Z';
const DIARY = /\/mood-tracker\?/;

const record = (id: number) => ({
  id,
  emotion: { taxonomyId: 1, name: 'Triste', icon: '' },
  reasons: [],
  targetDate: DAY,
  createdDate: DAY,
});
const diaryOf = (...ids: number[]) => ({ json: { entriesByDay: [{ date: DAY, entries: ids.map(record) }] } });

test('a record that is added while the diary loads is still there after the older answer', async () => {
  const { store } = await createAccountStore();
  fakeIdentity.signIn();
  const answer = fakeHttp.hold('GET', DIARY);
  fakeHttp.on('GET', DIARY, diaryOf(1, 2));
  const loading = store.dispatch(MoodTrackerDiaryThunks.load(new Date(DAY), new Date(DAY), 'America/Sao_Paulo'));
  store.dispatch(MoodTrackerDiaryThunks.add(record(2)));

  answer(diaryOf(1));
  await loading;
  await waitFor(() => expect(store.getState().moodTrackerDiary.isLoading).toBe(false));
  expect(moodTrackerCounterSelector()(store.getState())).toBe(2);
});
