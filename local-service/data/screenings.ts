import { dayAt } from './dayAt';

export const JOURNEY_FEATURES = {
  description: 'Um caminho de cuidado pensado para o seu momento, com companhia em cada etapa.',
  features: [
    { icon: 'calendar', boldText: 'Sessões semanais', text: 'com quem você escolher.' },
    { icon: 'list-check', boldText: 'Práticas curtas', text: 'para os dias entre as sessões.' },
    { icon: 'messages', boldText: 'Equipe de cuidado', text: 'por perto sempre que precisar.' },
  ],
};

/** A result of the screening survey, with the journey that it leads to. */
interface IScreeningRecord {
  userId: string;
  result: string;
  journeyId: string;
  startedAt?: string;
}

export function seedScreenings(now: Date): IScreeningRecord[] {
  return [
    { userId: 'elisa', result: 'ANXIETY', journeyId: '301', startedAt: dayAt(now, -8, 10) },
    { userId: 'heitor', result: 'ANXIETY', journeyId: '302' },
  ];
}
