// For the component catalogue alone. The bundler drops nothing from this file,
// so the app imports each thing from its own file.

export { BottomSheetAlert } from './alert-sheet/BottomSheetAlert';
export type { BottomSheetAlertProps } from './alert-sheet/BottomSheetAlertProps';
export { Color } from './colors/Color';
export type { CountryFlagProps } from './country/CountryFlag';
export { CountryPicker, type CountryPickerProps } from './country/CountryPicker';
export type { ICountrySelector } from './country/CountrySelectorItem';
export type { SelectorModalProps } from './country/SelectorModal';
export { Form } from './form/Form';
export { FormContext, type FormInputRefConformTypes } from './form/FormContext';
export { Col } from './grid/Col';
export { Space } from './grid/Space';
export { unit } from './grid/unit';
export { useKeyboard } from './hooks/useKeyboard';
export { FlexAutoHeightImage } from './image/FlexAutoHeightImage';
export { VelmoriImage } from './image/VelmoriImage';
export { OneTimeCodeInput, type OneTimeCodeInputProps } from './inputs/OneTimeCodeInput';
export type { ConcatSeparatorType, OneTimeCodeFieldsRefs } from './inputs/one-time-code/useOneTimeCode';
export { Radio } from './inputs/Radio';
export type { RadioButtonProps } from './inputs/radio/RadioButton';
export type { RadioGroupProps } from './inputs/radio/RadioGroup';
export { Select, type SelectProps } from './inputs/Select';
export { SelectCountryInput } from './inputs/SelectCountryInput';
export type { SelectOption, SelectOptionProps } from './inputs/select/SelectOption';
export { VelmoriCheckbox } from './inputs/VelmoriCheckbox';
export { type DatePickerProps, VelmoriDatePicker } from './inputs/VelmoriDatePicker';
export { VelmoriPasswordInput } from './inputs/VelmoriPasswordInput';
export { type PhoneInputProps, VelmoriPhoneInput } from './inputs/VelmoriPhoneInput';
export { type IVelmoriTextInputProps, VelmoriTextInput } from './inputs/VelmoriTextInput';
export {
  KeyboardNavigationAccessory,
  type KeyboardNavigationAccessoryProps,
} from './keyboard/KeyboardNavigationAccessory';
export { useKeyboardNavigationAccessoryContext } from './keyboard/useKeyboardNavigationAccessoryContext';
export { Link, type LinkProps } from './link/Link';
export { ListTable } from './list-table/ListTable';
export { PressOutSideProvider } from './list-table/PressOutSideProvider';
export type { TableCardCellProps, TableCardCellProps as TableCellsProps } from './list-table/TableCardCellProps';
export type { TableContainerProps } from './list-table/TableContainerProps';
export { Toggle, type ToggleProps } from './list-table/Toggle';
export { ProvidersComposer } from './ProvidersComposer';
export { MediaQuery } from './responsive/MediaQuery';
export { useDeviceOrientation } from './responsive/useDeviceOrientation';
export { useDeviceType } from './responsive/useDeviceType';
export { useHasNotch } from './responsive/useHasNotch';
export { useIsLandscape } from './responsive/useIsLandscape';
export { useIsPhone } from './responsive/useIsPhone';
export { useIsPortrait } from './responsive/useIsPortrait';
export { useIsRetina } from './responsive/useIsRetina';
export { useIsTablet } from './responsive/useIsTablet';
export { useLargeScreen } from './responsive/useLargeScreen';
export { useMediumOrLargeScreen } from './responsive/useMediumOrLargeScreen';
export { useMediumScreen } from './responsive/useMediumScreen';
export { useResponsiveDeviceType } from './responsive/useResponsiveDeviceType';
export { useResponsiveScreenSize } from './responsive/useResponsiveScreenSize';
export { useScreenDimensions } from './responsive/useScreenDimensions';
export { useScreenSize } from './responsive/useScreenSize';
export { useSmallOrMediumScreen } from './responsive/useSmallOrMediumScreen';
export { useSmallScreen } from './responsive/useSmallScreen';
export { VelmoriTag as Tag } from './tag/VelmoriTag';
export { ThemeProvider } from './theme/ThemeProvider';
export { Touchable } from './touchable/Touchable';
export {
  type ColorMode,
  type ColorModeSet,
  type IDeviceOrientation,
  type IDeviceTypes,
  type IFontFamily,
  type IResponsiveScreenBreaks,
  type IScreenSizes,
  type ITextColorsSet,
  type ITextConfigColorSet,
  type ITextConfigColorVariation,
  type ITypographyConfig,
  ResponsiveDeviceTypes,
  ResponsiveScreen,
} from './types';
export { Text, type TextComponentNames as TextComponentTypes } from './typography/Text';
export type { ITextDecorationStyle, ITextTransform, TextProps, TextThemeVariation } from './typography/TextBase';
