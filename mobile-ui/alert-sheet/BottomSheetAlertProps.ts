import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';

export interface IBottomSheetAlertButton {
  title: string;
  onPress?: () => unknown;
  accessibilityLabel?: string;
  /** Leaves the sheet open after the press. A primary button then looks busy until a promise from `onPress` settles. */
  preventDismiss?: boolean;
}

export interface IBottomSheetAlertRef {
  open(): void;
  close(): void;
}

export interface BottomSheetAlertProps {
  /** The sheet follows each change of it, and also closes by itself while it stays on. */
  visible?: boolean;
  title?: string;
  body?: string;
  /** Shown in a round badge. */
  icon?: ComponentType | ReactElement;
  /** Replaces the whole header, the close button included. */
  headerComponent?: ReactNode;
  /** Stands in the header when there is no `icon`. */
  leftHeaderComponent?: ReactNode;
  /** Between the body and the buttons. */
  middleComponent?: ReactNode;
  /** The primary button destroys something, and looks so. */
  isDestructive?: boolean;
  primaryButton?: IBottomSheetAlertButton;
  secondaryButton?: IBottomSheetAlertButton;
  /** Once the sheet has closed, whatever closed it. */
  onDismiss?: () => void;
  /** Off: no drag, close button or back key closes the sheet, only its own buttons. */
  enableGesture?: boolean;
  testID?: string;
  ref?: Ref<IBottomSheetAlertRef>;
}
