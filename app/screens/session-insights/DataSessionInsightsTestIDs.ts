export const DataSessionInsightsTestIDs = {
  RatingButtonSave: 'DataSessionInsightsTestIDs-RatingButtonSave',
  RatingScaleView: 'DataSessionInsightsTestIDs-RatingScaleView',
  SkipButton: 'DataSessionInsightsTestIDs-SkipButton',
  ChipReasonsTouchable: 'DataSessionInsightsTestIDs-ChipReasonsTouchable',
  SelectedChipReasonsTouchable: 'DataSessionInsightsTestIDs-SelectedChipReasonsTouchable',
  LazyLoading: 'DataSessionInsightsTestIDs-LazyLoading',
  ErrorLazyLoading: 'DataSessionInsightsTestIDs-ErrorLazyLoading',
  ReasonsButtonSave: 'DataSessionInsightsTestIDs-ReasonsButtonSave',
  BottomSheetContent: 'DataSessionInsightsTestIDs-BottomSheetContent',
  BottomSheetContentTouchable: 'DataSessionInsightsTestIDs-BottomSheetContentTouchable',
} as const;
