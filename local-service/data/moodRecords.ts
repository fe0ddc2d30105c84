import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import { dayAt } from './dayAt';
import { type EmotionKey, emotionOf } from './moodTaxonomy';

const LONG_NOTE =
  'Almoço longo com a turma da faculdade. Fazia meses que eu não ria tanto.\n\n' +
  'Quero lembrar de marcar mais vezes, mesmo nas semanas cheias.';

const ANAS_DIARY: [day: number, hour: number, emotion: EmotionKey, reasons: string[], note?: string][] = [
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

export function seedMoodRecords(now: Date): (MoodRecord & { profileId: number })[] {
  return ANAS_DIARY.map(([day, hour, emotion, reasons, note], index) => ({
    id: index + 1,
    profileId: 1,
    emotion: emotionOf(emotion),
    reasons: reasons.map((name) => ({ name })),
    note,
    createdDate: dayAt(now, day, hour),
    targetDate: dayAt(now, day, hour),
  }));
}
