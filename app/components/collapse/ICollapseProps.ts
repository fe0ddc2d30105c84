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
  /** Takes the place of the whole box. Such a section never calls `scrollToTop`. */
  bodyComponent?: ReactNode;
  /** The section is open by `isCollapsed` or `selected`, not by its own state. */
  isControlled?: boolean;
  /** Despite its name, true opens a controlled section. */
  isCollapsed?: boolean;
  /** The id of the controlled section that is open. */
  selected?: CollapseId | null;
  /** Called with the next value for `selected`. */
  onToggle?: (id: CollapseId | null) => void;
  disabled?: boolean;
  background?: string;
  hideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  /** The scroll view around the section. Without it `scrollToTop` gets the height of the body, not an offset. */
  scrollRef?: RefObject<ScrollView | null>;
  /** Called when the body opens or changes size, to bring the section into sight. */
  scrollToTop?: (offset: number) => void;
  /** Never calls `scrollToTop`. */
  disableAccording?: boolean;
}
