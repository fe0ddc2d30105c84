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
  /** Each change of it opens or closes the sheet. The person can also close the sheet while it stays `true`. */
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
  /** Called once the sheet has closed, whatever closed it. */
  onDismiss?: () => void;
  /** `false`: only the alert's own buttons close the sheet, no drag, close button or back key. */
  enableGesture?: boolean;
  testID?: string;
  ref?: Ref<IBottomSheetAlertRef>;
}
