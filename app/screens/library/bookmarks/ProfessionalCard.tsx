import { MiniAvatar } from 'app/components/legacy/MiniAvatar';
import { Placeholder } from 'app/components/placeholder/Placeholder';
import { FavoriteProfessional } from 'app/components/professional/bookmark/FavoriteProfessional';
import { I18n } from 'app/config/translations/I18n';
import { PROFESSIONAL_BOOKMARK } from 'app/navigation/routes/library';
import type { CustomerRelationship } from 'app/services/customer/CustomerRelationship';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

interface IProfessionalCardProps {
  bookmark: CustomerRelationship;
  /** Locks the heart. */
  isLoading: boolean;
  onPress: (slug?: string) => void;
  remove: (bookmark: CustomerRelationship) => void;
}

const PICTURE_SIZE = 48;

/** A bookmarked professional, or a skeleton while the name is still to come. */
export function ProfessionalCard({ bookmark, isLoading, onPress, remove }: IProfessionalCardProps) {
  const { displayName: name, avatar, slug } = bookmark.data ?? {};
  if (!name) {
    return (
      <Placeholder.Container style={styles.card}>
        <View style={styles.person}>
          <Placeholder.Circle diameter={PICTURE_SIZE} />
          <Placeholder.Square width="50%" height={unit(2)} />
        </View>
        <Placeholder.Square width={24} height={24} />
      </Placeholder.Container>
    );
  }

  return (
    <View style={styles.card}>
      <Touchable
        accessibilityLabel={I18n.t('BOOKMARKS.PROFESSIONAL.OPEN', { name })}
        style={styles.person}
        onPress={() => onPress(slug)}
      >
        <View style={styles.picture}>
          <MiniAvatar uri={avatar} size={PICTURE_SIZE} />
        </View>
        <View testID="detox-bookmarks-professional" style={styles.name}>
          <Text.Body1 testID="detox-bookmarks-professional-name" weight="600" height={20} color={Color.Text.DarkGray}>
            {name}
          </Text.Body1>
        </View>
      </Touchable>
      <FavoriteProfessional
        origin={PROFESSIONAL_BOOKMARK}
        professionalId={bookmark.targetUserId}
        isFavorite
        isLocked={isLoading}
        toggle={() => remove(bookmark)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingRight: unit(2),
    borderRadius: unit(2),
    backgroundColor: Color.White,
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: unit(2), padding: unit(2) },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
    backgroundColor: Color.Majorelle[100],
  },
  name: { flex: 1 },
});
