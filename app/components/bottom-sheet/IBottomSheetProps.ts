import type { TouchableProps } from 'mobile-ui/touchable/Touchable';
import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface IBottomSheetHandle {
  /** Moves the sheet on the next frame. False when there is no such snap point. */
  snapTo: (index: number) => boolean;
}

export interface IBottomSheetHeaderLook {
  /** "snap" shows a grab bar, "close" a close icon. */
  headerVariant?: 'snap' | 'close';
  headerStyles?: StyleProp<ViewStyle>;
  headerButtonProps?: TouchableProps;
  headerSnapIconColor?: string;
  headerSnapIconRadius?: number;
  headerCloseIconColor?: string;
}

export interface IBottomSheetProps extends IBottomSheetHeaderLook {
  ref?: Ref<IBottomSheetHandle>;
  /** What a screen reader calls the sheet. */
  label?: string;
  renderContent?: () => ReactNode;
  /** Replaces the built-in header. */
  renderHeader?: () => ReactNode;
  /** Heights above the bottom edge, rising. The sheet starts and rests at the first. */
  snapPoints?: readonly number[];
  backgroundColor?: string;
  enabledGestureInteraction?: boolean;
  enabledHeaderGestureInteraction?: boolean;
  enabledContentGestureInteraction?: boolean;
  /** Called when `snapTo` or a closing has changed the index, and with 0 at first. A drag doesn't change the index. */
  onChangeSnapPoint?: (index: number) => void;
  /** It has come to rest at its highest point. */
  onOpenEnd?: () => void;
  /** It has come to rest at its lowest point. */
  onClose?: () => void;
  /** The header's button or the backdrop was pressed. */
  onPressHeader?: (index: number) => void;
  testID?: string;
}
