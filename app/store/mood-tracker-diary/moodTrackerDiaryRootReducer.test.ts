import { LoggerService } from 'app/config/logging/LoggerService';
import { keyDayExtractor } from './diaryKeys';
import { MoodTrackerDiaryActionCreators as Diary } from './MoodTrackerDiaryActionCreators';
import { moodTrackerDiaryRootReducer as reduce } from './moodTrackerDiaryRootReducer';

const record = (id: number, targetDate: string, createdDate = targetDate) => ({
  id,
  emotion: { taxonomyId: 1, name: 'Triste', icon: '' },
  reasons: [],
  targetDate,
  createdDate,
});

const logged = jest.spyOn(LoggerService, 'debug').mockImplementation();

test("a record is filed under the device's day, and only its id is logged", () => {
  const entry = record(1, '2024-03-01T01:30:00Z', '2024-03-05T12:00:00Z');
  expect(reduce(undefined, Diary.add(entry)).diary).toEqual({ '2024-02': { '2024-02-29': [entry] } });
  expect(logged.mock.calls).toEqual([['adding entry', { id: 1 }]]);
  expect(keyDayExtractor(entry.targetDate, 'Europe/Lisbon')).toBe('2024-03-01');
});

test('the records that the server sends for a day replace those of that day only, newest first', () => {
  const [otherDay, morning, evening] = [
    record(1, '2024-03-09T12:00:00Z'),
    record(2, '2024-03-10T12:00:00Z'),
    record(3, '2024-03-10T21:00:00Z'),
  ];
  const held = reduce(reduce(undefined, Diary.add(otherDay)), Diary.add(record(4, morning.targetDate)));

  const { diary } = reduce(
    held,
    Diary.success({ entriesByDay: [{ date: morning.targetDate, entries: [morning, evening] }] }),
  );

  expect(diary).toEqual({ '2024-03': { '2024-03-09': [otherDay], '2024-03-10': [evening, morning] } });
});

test('a record that a load has brought before its saving is confirmed is not shown twice', () => {
  const entry = record(1, '2024-03-10T12:00:00Z');
  const loaded = reduce(undefined, Diary.success({ entriesByDay: [{ date: entry.targetDate, entries: [entry] }] }));
  expect(reduce(loaded, Diary.add(entry)).diary).toEqual({ '2024-03': { '2024-03-10': [entry] } });
});
