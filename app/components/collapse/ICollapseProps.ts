import type { ReactNode, RefObject } from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';

export type CollapseId = string | number;

export interface ICollapseProps {
  id?: CollapseId;
  title?: string;
  /** Takes the place of `title`. */
  renderTitleComponent?: ReactNode;
  body?: string;
  /** Takes the place of `body`, inside the body's box. */
  renderBodyComponent?: ReactNode;
  /** Takes the place of that box. Such a section never asks to scroll. */
  bodyComponent?: ReactNode;
  /** The section is open by `isCollapsed` or `selected`, not by its own state. */
  isControlled?: boolean;
  /** Despite its name, true opens a controlled section. */
  isCollapsed?: boolean;
  /** The id of the controlled section that is open. */
  selected?: CollapseId | null;
  /** With the next value for `selected`. */
  onToggle?: (id: CollapseId | null) => void;
  disabled?: boolean;
  background?: string;
  hideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  /** The scroll view around the section. Without it `scrollToTop` gets the height of the body, not an offset. */
  scrollRef?: RefObject<ScrollView | null>;
  /** Asked to bring the section into sight when its body opens or changes size. */
  scrollToTop?: (offset: number) => void;
  /** Never asks to scroll. */
  disableAccording?: boolean;
}
