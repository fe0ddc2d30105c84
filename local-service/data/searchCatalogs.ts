import type { SearchTag } from 'app/services/catalogs/SearchTag';

export const LANGUAGES = [
  { id: 'pt', name: 'Português' },
  { id: 'en', name: 'Inglês' },
  { id: 'es', name: 'Espanhol' },
  { id: 'libras', name: 'Libras' },
];

export const ETHNICITIES = [
  { id: 'black', name: 'Preta' },
  { id: 'brown', name: 'Parda' },
  { id: 'white', name: 'Branca' },
  { id: 'asian', name: 'Amarela' },
  { id: 'indigenous', name: 'Indígena' },
];

/** A range includes both its bounds. */
export const PRICE_RANGES = [
  { id: 1, name: 'Até R$ 100', from: 0, to: 100 },
  { id: 2, name: 'De R$ 101 a R$ 150', from: 101, to: 150 },
  { id: 3, name: 'De R$ 151 a R$ 200', from: 151, to: 200 },
  { id: 4, name: 'Acima de R$ 200', from: 201, to: Infinity },
];

export const AGE_RANGES = [
  { id: 'up-to-35', name: 'Até 35 anos', from: 0, to: 35 },
  { id: '36-to-50', name: 'De 36 a 50 anos', from: 36, to: 50 },
  { id: 'over-50', name: 'Mais de 50 anos', from: 51, to: Infinity },
];

function tags(type: SearchTag['type'], firstId: number, reasonsByName: Record<string, string[]>): SearchTag[] {
  return Object.entries(reasonsByName).map(([name, reasons], index) => ({
    id: firstId + index,
    name,
    type,
    meta: { complaintIds: reasons.map((reason) => `reason:${reason}`) },
  }));
}

export const SEARCH_TAGS = [
  ...tags('main-topic', 1, {
    Ansiedade: ['anxiety'],
    Depressão: ['depression'],
    Relacionamentos: ['love-relationship', 'family-conflicts', 'relations-with-friends'],
    Trabalho: ['career-change', 'stress'],
    'Bem-estar': ['happiness', 'sleep', 'eating'],
  }),
  ...tags('subtopic', 101, {
    Amizades: ['relations-with-friends'],
    Autoestima: ['self-esteem'],
    Burnout: ['stress', 'career-change'],
    Casamento: ['love-relationship'],
    'Compulsão alimentar': ['eating'],
    'Conflitos em família': ['family-conflicts'],
    Desânimo: ['depression'],
    Dívidas: ['financial-problems'],
    Estresse: ['stress'],
    Insônia: ['sleep'],
    Luto: ['grief'],
    'Maternidade e paternidade': ['family-conflicts'],
    'Mudança de carreira': ['career-change'],
    Pânico: ['anxiety'],
    Separação: ['love-relationship', 'grief'],
    Sexualidade: ['sexuality-sex'],
    Solidão: ['relations-with-friends', 'depression'],
    Timidez: ['self-esteem', 'anxiety'],
  }),
];
