/** Why people look for a professional. The welcome flow and the search filter send these ids. */
export const PROFESSIONAL_REASONS = [
  { taxonomyId: 'reason:anxiety', name: 'Ansiedade' },
  { taxonomyId: 'reason:sleep', name: 'Sono' },
  { taxonomyId: 'reason:sexuality-sex', name: 'Sexualidade' },
  { taxonomyId: 'reason:love-relationship', name: 'Vida amorosa' },
  { taxonomyId: 'reason:career-change', name: 'Carreira' },
  { taxonomyId: 'reason:relations-with-friends', name: 'Amigos e vida social' },
  { taxonomyId: 'reason:happiness', name: 'Saúde e bem-estar' },
  { taxonomyId: 'reason:family-conflicts', name: 'Família' },
  { taxonomyId: 'reason:financial-problems', name: 'Financeiro' },
  { taxonomyId: 'reason:depression', name: 'Depressão' },
  { taxonomyId: 'reason:stress', name: 'Estresse' },
  { taxonomyId: 'reason:self-esteem', name: 'Autoestima' },
  { taxonomyId: 'reason:grief', name: 'Luto' },
  { taxonomyId: 'reason:eating', name: 'Alimentação' },
].map((reason, index) => ({ id: index + 1, ...reason }));

export const SPECIALTIES = [
  { id: 'specialty:cbt', name: 'Terapia cognitivo-comportamental' },
  { id: 'specialty:psychoanalysis', name: 'Psicanálise' },
  { id: 'specialty:humanistic', name: 'Abordagem humanista' },
  { id: 'specialty:gestalt', name: 'Gestalt-terapia' },
  { id: 'specialty:systemic', name: 'Terapia de casal e família' },
  { id: 'specialty:mindfulness', name: 'Atenção plena' },
];
