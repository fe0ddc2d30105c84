export const BottomSheetTermsTestID = {
  CloseButton: 'BottomSheetTermsTestID-CloseButton',
  AcceptTermsButton: 'BottomSheetTermsTestID-AcceptTermsButton',
} as const;
