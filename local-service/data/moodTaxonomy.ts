import { type PictureName, pictures } from './pictures';
import { PROFESSIONAL_REASONS } from './taxonomy';

const emotionNames = {
  happy: 'Alegria',
  excited: 'Animação',
  grateful: 'Gratidão',
  calm: 'Calma',
  confident: 'Confiança',
  indifferent: 'Indiferença',
  confused: 'Confusão',
  tired: 'Cansaço',
  worried: 'Preocupação',
  anxious: 'Ansiedade',
  stressed: 'Estresse',
  frustrated: 'Frustração',
  irritated: 'Irritação',
  afraid: 'Medo',
  sad: 'Tristeza',
} satisfies Partial<Record<PictureName, string>>;

export type EmotionKey = keyof typeof emotionNames;

export function emotionOf(key: EmotionKey) {
  const id = 101 + Object.keys(emotionNames).indexOf(key);
  return { id, taxonomyId: `emotion:${key}`, name: emotionNames[key], icon: pictures.url(key, 'plain') };
}

export const MOOD_EMOTIONS = (Object.keys(emotionNames) as EmotionKey[]).map(emotionOf);

function group(id: number, name: string, picture: PictureName, reasons: [name: string, term: string][]) {
  const children = reasons.map(([name, term], index) => ({ id: id + index + 1, taxonomyId: `reason:${term}`, name }));
  return { id, name, icon: pictures.url(picture, 'plain'), children };
}

export const MOOD_REASON_GROUPS = [
  group(200, 'Relações', 'chat', [
    ['Família', 'family-conflicts'],
    ['Amizades', 'relations-with-friends'],
    ['Vida amorosa', 'love-relationship'],
    ['Solidão', 'loneliness'],
    ['Uma perda', 'grief'],
  ]),
  group(300, 'Rotina', 'briefcase', [
    ['Trabalho', 'career-change'],
    ['Estudos', 'studies'],
    ['Dinheiro', 'financial-problems'],
    ['Sobrecarga', 'stress'],
    ['Lazer', 'leisure'],
  ]),
  group(400, 'Corpo e mente', 'seedling', [
    ['Sono', 'sleep'],
    ['Saúde', 'happiness'],
    ['Alimentação', 'eating'],
    ['Exercício', 'exercise'],
    ['Autoestima', 'self-esteem'],
    ['Terapia', 'therapy'],
    ['Não sei dizer', 'unknown'],
  ]),
];

export const MOOD_REASONS = MOOD_REASON_GROUPS.flatMap(({ children }) => children);

/** The reasons that are also something for which people look for a professional. */
export const MOOD_PRESET_COMPLAINTS = MOOD_REASONS.filter(({ taxonomyId }) =>
  PROFESSIONAL_REASONS.some((complaint) => complaint.taxonomyId === taxonomyId),
).map(({ id, taxonomyId }) => ({ id, complaintsIds: [taxonomyId] }));
