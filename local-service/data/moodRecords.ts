import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import { dayAt } from './dayAt';
import { pictures } from './pictures';

const CALM = { taxonomyId: 'emotion:calm', name: 'Calma', icon: pictures.url('calm', 'plain') };
const HAPPY = { taxonomyId: 'emotion:happy', name: 'Alegria', icon: pictures.url('happy', 'plain') };
const WORRIED = { taxonomyId: 'emotion:worried', name: 'Preocupação', icon: pictures.url('worried', 'plain') };

/** Ana's diary of the last days. */
export function seedMoodRecords(now: Date): (MoodRecord & { profileId: number })[] {
  const seeds = [
    { day: -5, emotion: WORRIED, reasons: [{ name: 'Trabalho' }], note: 'Semana cheia de prazos.' },
    { day: -3, emotion: CALM, reasons: [{ name: 'Sono' }] },
    { day: -1, emotion: HAPPY, reasons: [{ name: 'Amizades' }], note: 'Almoço longo com a turma.' },
  ];
  return seeds.map(({ day, ...record }, index) => {
    const date = dayAt(now, day, 21);
    return { id: index + 1, profileId: 1, createdDate: date, targetDate: date, ...record };
  });
}
