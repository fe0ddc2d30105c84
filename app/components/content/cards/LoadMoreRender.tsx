import { I18n } from 'app/config/translations/I18n';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { CardRowPlaceholder } from './CardPlaceholder';

interface ILoadMoreProps {
  isLoading?: boolean;
  hasMore?: boolean;
  onLoadMore?: () => void;
}

/** What stands at the end of a paged grid. */
export function LoadMoreRender({ isLoading, hasMore, onLoadMore }: ILoadMoreProps) {
  if (isLoading) return <CardRowPlaceholder />;
  if (!hasMore) return null;
  return (
    <View style={styles.box}>
      <SecondaryButton
        text={I18n.t('LIBRARY.MORE')}
        size={ButtonSizes.M}
        variant={ButtonVariants.Dark}
        onPress={onLoadMore}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', paddingVertical: unit(2) } });
