export const SearchResultScreenTestIDs = {
  Screen: 'SearchResultScreen',
  Container: 'SearchResultScreen-Container',
  SearchProfessionalsCalendar: 'SearchResultScreen-SearchProfessionalsCalendar',
  SearchProfessionalsCalendarContainer: 'SearchResultScreen-SearchProfessionalsCalendar-Container',
  SearchResultList: 'SearchResultScreen-SearchResultList',
  SearchResultListContainer: 'SearchResultScreen-SearchResultList-Container',
  SearchProfessionalSort: 'SearchResultScreen-SearchProfessionalSort',
  SearchProfessionalSortContainer: 'SearchResultScreen-SearchProfessionalSort-Container',
  FilterModal: 'SearchResultScreen-FilterModal',
  FilterModalContainer: 'SearchResultScreen-FilterModal-Container',
  FilterModalButton: 'SearchResultScreen-FilterModal-Button',
  FilterModalNavBarCloseButton: 'SearchResultScreen-FilterModal-NavBar-CloseButton',
  SearchFilterSection: 'SearchResultScreen-SearchFilterSection',
  SearchFilterSectionButton: 'SearchResultScreen-SearchFilterSection-Button',
  ApplyFiltersButton: 'SearchResultScreen-ApplyFiltersButton',
  SearchBox: 'SearchResultScreen-SearchBox',
  SearchBoxContainer: 'SearchResultScreen-SearchBox-Container',
  ProfessionalCard: 'SearchResultScreen-ProfessionalCard',
  FeaturedProfessionalBadge: 'SearchResultScreen-FeaturedProfessionalBadge',
  ProfessionalCardSlots: 'SearchResultScreen-ProfessionalCard-Slots',
} as const;

export const AllCategoriesScreenTestIDs = {
  Screen: 'AllCategoriesScreen',
  Container: 'AllCategoriesScreen-Container',
  SectionItem: 'AllCategoriesScreen-Section-Item',
} as const;
