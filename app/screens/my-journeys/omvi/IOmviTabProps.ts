import type { CollapsingListProps } from 'mobile-ui/collapsing-header/useCollapsingHeader';
import type { FlatListProps } from 'react-native';

export interface IOmviTabProps {
  /** Ties the tab's list to the header, and lets it be pulled. */
  listProps: CollapsingListProps &
    Pick<FlatListProps<unknown>, 'contentContainerStyle' | 'refreshControl' | 'scrollIndicatorInsets'>;
}
