export const searchProfessionalCardTestABKeys = {
  key: 'SEARCH_PROFESSIONAL_CARD_TEST_AB',
  variants: { control: 'current', A: 'new' },
} as const;
