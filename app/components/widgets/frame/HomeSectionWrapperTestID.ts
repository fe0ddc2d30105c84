export const HomeSectionWrapperTestID = {
  Wrapper: 'HomeSectionWrapperTestID-wrapper',
  Title: 'HomeSectionWrapperTestID-Title',
  Description: 'HomeSectionWrapperTestID-Description',
  Touchable: 'HomeSectionWrapperTestID-Touchable',
  Content: 'HomeSectionWrapperTestID-Content',
  LinkTitle: 'HomeSectionWrapperTestID-LinkTitle',
  Cover: 'HomeSectionWrapperTestID-Cover',
  ArrowIcon: 'HomeSectionWrapperTestID-ArrowIcon',
  ChildWrapper: 'HomeSectionWrapperTestID-ChildWrapper',
  CardButton: 'HomeSectionWrapperTestID-CardButton',
} as const;
