import { AppVersionIndicator } from 'app/components/app-version/AppVersionIndicator';
import { AccordionBackground } from 'app/components/collapse/AccordionBackground';
import { HEADER_COLOR } from 'app/components/headerColors';
import { Loader } from 'app/components/loader/Loader';
import { userNameSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { InviteFriendsModal } from './invite-friends/InviteFriendsModal';
import { MenuItem, MenuItemSeparator, SpotlightMenuItem } from './menu/MenuItem';
import { isLink, ListDataItemKind, type ProfileMenuItem } from './menu/ProfileMenuItem';
import { ProfileAvatar } from './ProfileAvatar';
import { useMyProfileScreen } from './useMyProfileScreen';

export function MyProfileScreen() {
  const displayName = useAppSelector(userNameSelector);
  const { profile, data: user, items, onPressItem, isSigningOut, isInviting, closeInvitation } = useMyProfileScreen();

  function renderItem(item: ProfileMenuItem, index: number) {
    if (!isLink(item)) return <MenuItemSeparator key={index} />;
    const Row = item.kind === ListDataItemKind.SpotlightLink ? SpotlightMenuItem : MenuItem;
    return <Row key={item.id} item={item} onPress={onPressItem} />;
  }

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <Loader animating={isSigningOut} />
      <View style={styles.page}>
        <AccordionBackground topColor={HEADER_COLOR} />
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.menu}>
          <ProfileAvatar
            avatarUrl={profile?.imageUrl}
            displayName={displayName}
            email={profile?.email || user?.email}
          />
          {items.map(renderItem)}
          <AppVersionIndicator style={styles.version} />
        </ScrollView>
      </View>
      <InviteFriendsModal visible={isInviting} onClose={closeInvitation} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: HEADER_COLOR },
  page: { flex: 1, backgroundColor: Color.White },
  menu: { flexGrow: 1, backgroundColor: Color.White },
  version: { paddingTop: unit(5) },
});
