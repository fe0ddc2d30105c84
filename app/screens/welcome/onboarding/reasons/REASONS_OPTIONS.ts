/** The ids are those of the search's filter of topics. */
export const REASONS_OPTIONS = [
  { id: 'reason:sexuality-sex', name: 'Sexualidade' },
  { id: 'reason:love-relationship', name: 'Vida amorosa' },
  { id: 'reason:career-change', name: 'Carreira' },
  { id: 'reason:relations-with-friends', name: 'Amigos e vida social' },
  { id: 'reason:happiness', name: 'Saúde e bem-estar' },
  { id: 'reason:family-conflicts', name: 'Família' },
  { id: 'reason:financial-problems', name: 'Financeiro' },
];

/** Answers that are no topic. */
export const ANOTHER_OPTION = 'another-option';
export const NOT_SURE = 'not-sure';
