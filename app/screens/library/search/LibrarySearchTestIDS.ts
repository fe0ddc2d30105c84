export const LibrarySearchTestIDS = {
  SearchHeader: 'LibrarySearchTestIDS-SearchHeader',
  RecentSearches: 'LibrarySearchTestIDS-RecentSearches',
  PopularSearches: 'LibrarySearchTestIDS-PopularSearches',
  ButtonClearSearches: 'LibrarySearchTestIDS-ButtonClearSearches',
  SearchesItemButton: 'LibrarySearchTestIDS-SearchesItemButton',
  SearchesItemText: 'LibrarySearchTestIDS-SearchesItemText',
  InputSearch: 'LibrarySearchTestIDS-InputSearch',
  ResultContentSearchItem: 'LibrarySearchTestIDS-ResultContentSearchItem',
  EmpytSearch: 'LibrarySearchTestIDS-EmpytSearch',
  LoadingMore: 'LibrarySearchTestIDS-LoadingMore',
} as const;
