export const TestIDS = {
  Wrapper: 'VelmoriDatePicker.Wrapper',
  Picker: 'VelmoriDatePicker.Picker',
  DoneBtn: 'VelmoriDatePicker.DoneBtn',
  CancelBtn: 'VelmoriDatePicker.CancelBtn',
  ModalOverlay: 'VelmoriDatePicker.ModalOverlay',
  Input: 'VelmoriDatePicker.Input',
  Label: 'VelmoriDatePicker.Label',
  Value: 'VelmoriDatePicker.Value',
  Error: 'VelmoriDatePicker.Error',
};
