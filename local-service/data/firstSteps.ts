import type { PostOnboardingGoal, PostOnboardingReason } from 'app/services/post-onboarding/PostOnboardingService';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';

export const lineIconUrl = (name: string) => `${OWN_ADDRESS}/web/static/post-onboarding/${name}.svg`;

type Row = [key: string, icon: string, title: string, description: string, action?: string];

const toOption = ([key, icon, title, description, action]: Row, id: number) => ({
  id,
  key,
  title,
  description,
  action,
  iconUrl: lineIconUrl(icon),
});

const TESTS = JSON.stringify({ all: [], any: ['content:main', 'content:misc'], not: [], types: ['test'] });

const GOAL_ROWS: Row[] = [
  ['EMOTIONAL_WELLBEING', 'bolt', 'Emoções', 'Lidar melhor com ansiedade, estresse e tristeza.'],
  ['PROFESSIONAL', 'briefcase', 'Trabalho', 'Equilibrar carreira, cobranças e descanso.'],
  ['RELATIONSHIPS', 'users', 'Relações', 'Cuidar dos laços com família, amizades e amores.'],
  ['HEALTH_AND_WELLBEING', 'sun', 'Saúde e hábitos', 'Dormir melhor e criar uma rotina que faz bem.'],
  ['SELF_KNOWLEDGE', 'rocket', 'Autoconhecimento', 'Entender o que você sente, quer e escolhe.'],
  ['DIVERSITY_AND_INCLUSION', 'comments', 'Diversidade', 'Ser quem você é, com acolhimento e respeito.'],
];

const REASON_ROWS: Row[] = [
  [
    'SCHEDULE_SESSION',
    'bandage',
    'Agendar sessão',
    'Encontre quem combina com você.',
    'velmori://main/search-professionals',
  ],
  [
    'ANSWER_TESTS',
    'report',
    'Fazer um teste',
    'Poucas perguntas sobre o seu momento.',
    `velmori://section?title=Testes&theme=theme2&mainQuery=${TESTS}`,
  ],
  ['GO_TO_ORLIN', 'orlin', 'Falar com Orlin', 'Tire dúvidas com a assistência virtual.', 'velmori://orlin'],
  ['FIND_CONTENT', 'coffee', 'Ver conteúdos', 'Meditações e leituras no seu ritmo.', 'velmori://main/home'],
];

export const GOALS: PostOnboardingGoal[] = GOAL_ROWS.map(toOption);

export const REASONS_TO_START: PostOnboardingReason[] = REASON_ROWS.map(toOption).map((reason) => ({
  ...reason,
  isRecommended: reason.key === 'SCHEDULE_SESSION',
}));
