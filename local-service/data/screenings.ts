export const JOURNEY_FEATURES = {
  description: 'Um caminho de cuidado pensado para o seu momento, com companhia em cada etapa.',
  features: [
    { icon: 'calendar', boldText: 'Sessões semanais', text: 'com quem você escolher.' },
    { icon: 'list-check', boldText: 'Práticas curtas', text: 'para os dias entre as sessões.' },
    { icon: 'messages', boldText: 'Equipe de cuidado', text: 'por perto sempre que precisar.' },
  ],
};

/** The results of the screening survey, each with the journey that it leads to. */
export function seedScreenings() {
  return [{ userId: 'elisa', result: 'ANXIETY', journeyId: '301', isStarted: true }];
}
