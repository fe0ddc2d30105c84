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
].map((reason, index) => ({ id: index + 1, ...reason }));
