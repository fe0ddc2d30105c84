import type { ReactNode } from 'react';
import type { StatusBarProps, StyleProp, ViewStyle } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';

export interface IContentWrapperProps {
  /** Unmounts the content. To refresh what is already shown, use `isOverlayLoading`. */
  isLoading?: boolean;
  loadingComponent?: ReactNode;
  /** Any truthy value shows the error panel. */
  error?: unknown;
  messageTitle?: string;
  messageError?: string;
  /** The button of the error panel, and of the empty one when there is no `emptyRetry`. */
  retry?: () => unknown;
  isEmptyState?: boolean;
  emptyTitle?: string;
  emptyMessage?: string;
  emptyRetry?: () => unknown;
  /** Shows `childrenReplacementComponent` in place of every state. */
  forceChildrenReplacement?: boolean;
  childrenReplacementComponent?: ReactNode;
  /** Lays a veil with a spinner over everything, and keeps the content mounted. */
  isOverlayLoading?: boolean;
  /** Stands above every state: the navigation bar, mostly. */
  renderTopComponent?: ReactNode;
  useSafeArea?: boolean;
  edges?: readonly Edge[];
  safeAreaMode?: 'padding' | 'margin';
  statusBar?: Pick<StatusBarProps, 'barStyle' | 'backgroundColor' | 'translucent' | 'hidden'>;
  disableStatusBar?: boolean;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of the safe-area view around the content. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}
