import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import { dayAt } from './dayAt';
import { type EmotionKey, emotionOf } from './moodTaxonomy';

const LONG_NOTE =
  'Almoço longo com a turma da faculdade. Fazia meses que eu não ria tanto.\n\n' +
  'Quero lembrar de marcar mais vezes, mesmo nas semanas cheias.';

type Entry = [day: number, hour: number, emotion: EmotionKey, reasons: string[], note?: string];

const ANAS_DIARY: Entry[] = [
  [-38, 20, 'sad', ['Solidão']],
  [-33, 21, 'calm', ['Terapia']],
  [-24, 8, 'tired', ['Sono']],
  [-20, 22, 'anxious', ['Trabalho', 'Dinheiro']],
  [-16, 19, 'grateful', ['Família']],
  [-13, 21, 'stressed', ['Sobrecarga']],
  [-11, 9, 'anxious', ['Trabalho'], 'Apresentação para a diretoria.'],
  [-11, 12, 'confident', ['Trabalho']],
  [-11, 18, 'tired', ['Sobrecarga']],
  [-11, 22, 'calm', ['Lazer']],
  [-9, 20, 'frustrated', ['Estudos']],
  [-8, 21, 'anxious', ['Sono']],
  [-5, 21, 'worried', ['Trabalho', 'Dinheiro'], 'Semana cheia de prazos.'],
  [-3, 21, 'calm', ['Sono', 'Exercício']],
  [-2, 19, 'calm', ['Terapia']],
  [-1, 8, 'tired', ['Sono']],
  [-1, 15, 'happy', ['Amizades', 'Lazer'], LONG_NOTE],
];

/** By profile: Ana's, then a week of Bruno, Elisa, Joana and Marcos. */
const DIARIES: Record<number, Entry[]> = {
  1: ANAS_DIARY,
  2: [
    [-6, 22, 'stressed', ['Trabalho']],
    [-4, 7, 'tired', ['Sono']],
    [-2, 19, 'confident', ['Exercício'], 'Caminhei sem o celular.'],
    [-1, 21, 'calm', ['Família']],
  ],
  5: [
    [-6, 21, 'sad', ['Solidão']],
    [-5, 21, 'anxious', ['Sobrecarga']],
    [-4, 20, 'calm', ['Terapia']],
    [-2, 22, 'worried', ['Sono']],
    [-1, 20, 'grateful', ['Amizades']],
  ],
  14: [
    [-5, 9, 'excited', ['Estudos']],
    [-3, 18, 'frustrated', ['Dinheiro']],
    [-1, 21, 'calm', ['Lazer']],
  ],
  41: [
    [-6, 20, 'indifferent', ['Não sei dizer']],
    [-4, 8, 'happy', ['Exercício']],
    [-2, 21, 'tired', ['Trabalho']],
  ],
};

export function seedMoodRecords(now: Date): (MoodRecord & { profileId: number })[] {
  const entries = Object.entries(DIARIES).flatMap(([id, diary]) =>
    diary.map((entry) => [Number(id), ...entry] as const),
  );
  return entries.map(([profileId, day, hour, emotion, reasons, note], index) => ({
    id: index + 1,
    profileId,
    emotion: emotionOf(emotion),
    reasons: reasons.map((name) => ({ name })),
    note,
    createdDate: dayAt(now, day, hour),
    targetDate: dayAt(now, day, hour),
  }));
}
