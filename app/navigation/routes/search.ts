export const SearchProfessionalsRoutes = {
  Root: 'SearchProfessional::Root',
  Search: 'SearchProfessional',
  AllCategories: 'SearchProfessional::AllCategories',
} as const;
