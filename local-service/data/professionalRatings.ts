import { dayAt } from './dayAt';
import type { IProfessionalRecord } from './professionals';

/** What one of the demo people said about a professional. */
export interface IOwnRating {
  id: number;
  userId: string;
  professionalId: number;
  value: number;
  comment: string;
  createdAt: string;
}

const COMMENTS = [
  ['Marina Lopes', 5, 'Me senti à vontade desde a primeira conversa. Saio de cada sessão mais leve.'],
  ['João Pedro Reis', 5, 'Escuta de verdade e faz as perguntas certas.'],
  ['Tereza Brito', 4, 'Muito pontual e gentil. Demorei a me abrir, e nunca senti pressa do outro lado.'],
  [
    'Lucas Farias',
    5,
    'Eu tinha receio de fazer sessões por vídeo e me surpreendi. Em poucos meses voltei a dormir bem, retomei coisas de que gostava e aprendi a perceber quando preciso parar.',
  ],
  ['Aline Couto', 5, 'Recomendo de olhos fechados.'],
  ['Rui Santana', 4, 'Conversas claras, com sugestões que cabem no dia a dia.'],
  ['Bia Torres', 5, 'Foi a primeira vez que me senti compreendida.'],
] as const;

const RATINGS_PER_COMMENT = 13;

/** The comments of clients from outside the demo, newest first. Somebody with few ratings has none. */
export function publicRatingsOf({ id, rating }: IProfessionalRecord, now: Date) {
  const start = id % COMMENTS.length;
  return [...COMMENTS.slice(start), ...COMMENTS.slice(0, start)]
    .slice(0, Math.floor(rating.total / RATINGS_PER_COMMENT))
    .map(([displayName, value, comment], index) => ({
      id: `${id}-${index}`,
      value,
      comment,
      createdAt: dayAt(now, -4 - index * 11, 18),
      profile: { displayName },
    }));
}
