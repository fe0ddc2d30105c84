import type { MatchmakingDynamicStep } from 'app/services/matchmaking/MatchmakingDynamicStep';
import type { MatchmakingReason } from 'app/services/matchmaking/MatchmakingReasonsData';
import { AGE_RANGES, ETHNICITIES } from './searchCatalogs';
import { SPECIALTIES } from './taxonomy';

const card = (id: string, glyph: string, text: string) => ({
  id,
  label: `- ${text}`,
  icon: { type: 'corvel', name: glyph },
});
const choices = (entries: { id: string; name: string }[]) => entries.map(({ id, name }) => ({ id, label: name }));
const treats = (complaints: string[], otherTypes: string[] = []) => ({
  complaintsIds: complaints.map((complaint) => `reason:${complaint}`),
  professionalTypesIds: ['psychologist', ...otherTypes],
});

export const MATCHMAKING_REASONS: MatchmakingReason[] = [
  { ...card('ANXIETY', 'cloud-rain', 'Sinto ansiedade, tristeza ou desânimo'), ...treats(['anxiety', 'depression']) },
  { ...card('WORKPLACE', 'briefcase', 'O trabalho tem pesado demais'), ...treats(['career-change', 'stress']) },
  {
    ...card('RELATIONSHIP', 'heart', 'Quero cuidar das minhas relações'),
    ...treats(['love-relationship', 'family-conflicts']),
  },
  { ...card('SELF_KNOWLEDGE', 'compass', 'Quero me conhecer melhor'), ...treats(['self-esteem'], ['psychoanalyst']) },
  {
    ...card('WELL_BEING', 'sun', 'Busco dormir, comer e viver melhor'),
    ...treats(['happiness', 'sleep', 'eating'], ['nutritionist', 'therapist']),
  },
];

export const IMPORTANCE = {
  categories: [
    { id: 'GENDER', label: 'Gênero' },
    { id: 'ETHNICITY', label: 'Cor ou raça' },
    { id: 'AGE', label: 'Idade' },
    { id: 'COMMUNITY', label: 'Comunidade' },
  ],
  options: [
    { id: 'NOT_IMPORTANT', label: 'Tanto faz' },
    { id: 'IMPORTANT', label: 'Importa' },
    { id: 'VERY_IMPORTANT', label: 'É essencial' },
  ],
} as const;

/** By category: its options, and the list in the search's query that filters by them. */
export const PREFERENCES = {
  GENDER: {
    list: 'genders',
    options: [
      { id: 'F', label: 'Mulher cis' },
      { id: 'TF', label: 'Mulher trans' },
      { id: 'M', label: 'Homem cis' },
      { id: 'TM', label: 'Homem trans' },
      { id: 'NB', label: 'Pessoa não binária' },
      { id: 'FG', label: 'Gênero fluido' },
      { id: 'O', label: 'Outros' },
    ],
  },
  ETHNICITY: { list: 'ethnicities', options: choices(ETHNICITIES) },
  AGE: { list: 'ageRange', options: choices(AGE_RANGES) },
  COMMUNITY: { list: 'tags', options: [{ id: 'professional_lgbt', label: 'LGBTQIAPN+' }] },
};

/** The specialties behind each way of working. */
export const SPECIALTIES_BY_APPROACH: Record<string, string[] | undefined> = {
  PRACTICAL: ['specialty:cbt', 'specialty:mindfulness'],
  REFLECTIVE: ['specialty:psychoanalysis', 'specialty:humanistic', 'specialty:gestalt'],
};

export const APPROACHES_STEP: MatchmakingDynamicStep = {
  id: 'APPROACHES',
  title: 'Que jeito de terapia combina com você?',
  subTitle: 'Não existe resposta certa.',
  skipTitle: 'Ainda não sei',
  options: [
    card('PRACTICAL', 'list-check', 'Mais prático, com metas e exercícios para o dia a dia'),
    card('REFLECTIVE', 'messages', 'Mais reflexivo, com tempo para entender minha história'),
    { ...card('SPECIFIC', 'book', 'Já sei qual abordagem procuro'), nextStep: 'APPROACH_TYPES' },
  ],
  innerSteps: [{ id: 'APPROACH_TYPES', minSelected: 1, maxSelected: 2, options: choices(SPECIALTIES) }],
};
