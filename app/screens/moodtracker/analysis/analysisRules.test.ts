import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import type { MoodDiary } from 'app/store/mood-tracker-diary/moodTrackerDiaryRootReducer';
import { analyzeDiaryWeek } from './analyzeDiaryWeek';
import { chartFooterAlertRules, topEmotionFooterAlertRules } from './footerRules';
import 'app/config/translations/lateScopes';

const SUNDAY = new Date('2029-12-30T00:00');

function aRecord(emotion: string, ...reasons: string[]): MoodRecord {
  return {
    id: 1,
    emotion: { taxonomyId: `emotion:${emotion}`, name: emotion, icon: '' },
    reasons: reasons.map((name) => ({ name })),
    createdDate: '',
    targetDate: '',
  };
}

function weekOf(days: Record<string, MoodRecord[]>) {
  const diary: MoodDiary = {};
  for (const [day, records] of Object.entries(days))
    diary[day.slice(0, 7)] = { ...diary[day.slice(0, 7)], [day]: records };
  return analyzeDiaryWeek(SUNDAY, diary, '');
}

test('a week spans months, and leaves out other weeks and emotions without a level', () => {
  const week = weekOf({
    '2029-12-29': [aRecord('sad', 'Antes')],
    '2029-12-30': [aRecord('tired'), aRecord('calm', 'Sono')],
    '2030-01-02': [aRecord('unknown', 'Outro')],
    '2030-01-05': [aRecord('calm', 'Lazer', 'Sono')],
    '2030-01-06': [aRecord('sad', 'Depois')],
  });
  expect(week).toMatchObject({
    totalDays: 3,
    shares: { positive: (2 / 3) * 100, neutral: (1 / 3) * 100, negative: 0 },
    reasons: { positive: ['Sono', 'Lazer'], neutral: [], negative: [] },
    topEmotions: ['calm', 'tired'],
  });
});

test('emotions that were recorded equally often are ordered by level: positive, negative, neutral', () => {
  const week = weekOf({ '2030-01-01': [aRecord('tired'), aRecord('sad')], '2030-01-02': [aRecord('happy')] });
  expect(week.topEmotions).toEqual(['happy', 'sad', 'tired']);
});

test.each([
  ['a listed day without records is no recorded day', [aRecord('calm')], [], 1],
  ['nothing has a level', [aRecord('unknown')], [aRecord('unknown')], 2],
])('no shares when %s', (_case, first, second, totalDays) => {
  expect(weekOf({ '2030-01-01': first, '2030-01-02': second })).toMatchObject({
    totalDays,
    shares: { positive: 0, neutral: 0, negative: 0 },
    topEmotions: [],
  });
});

test.each([
  [0, 0, '0', 'em mais 2 dias da semana para', 'semana atual'],
  [1, 0, '01', 'em mais 1 dia da semana para', 'semana atual'],
  [0, 1, '01', 'em mais 1 dia da semana para', 'semana atual'],
  [1, 3, '01', 'mais 1 dia da semana atual', 'semana atual'],
  [0, 3, '0', 'em 2 dias da semana atual', 'semana atual'],
  [3, 1, '01', 'mais 1 dia da semana passada', 'semana passada'],
  [3, 2, '03', 'em três dias', undefined],
])('the footers with %i days this week and %i in the last', (current, last, prefix, text, shortWeek) => {
  const weeks = {
    currentWeek: { totalDays: current, label: 'Semana atual' },
    lastWeek: { totalDays: last, label: 'Semana passada' },
  };
  expect(chartFooterAlertRules(weeks)).toEqual({ prefix, text: expect.stringContaining(text) });
  expect(topEmotionFooterAlertRules(weeks)).toEqual(shortWeek && expect.stringContaining(shortWeek));
});
