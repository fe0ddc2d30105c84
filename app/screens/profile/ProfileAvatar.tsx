import { HEADER_COLOR } from 'app/components/headerColors';
import { MiniAvatar } from 'app/components/legacy/MiniAvatar';
import { I18n } from 'app/config/translations/I18n';
import { firstWordOf } from 'app/utils/firstWordOf';
import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { DeprecatedBody2 } from 'mobile-ui/typography/deprecated/DeprecatedBody2';
import { DeprecatedCaption } from 'mobile-ui/typography/deprecated/DeprecatedCaption';
import { StyleSheet, View } from 'react-native';

interface IProfileAvatarProps {
  avatarUrl?: string;
  displayName?: string | null;
  email?: string;
}

const SIZE = unit(10);
const theme = defaultTheme();

/** The head of the profile: the user's picture on the edge of a white card, and a greeting. */
export function ProfileAvatar({ avatarUrl, displayName, email }: IProfileAvatarProps) {
  const name = firstWordOf(displayName);
  return (
    <View style={styles.band}>
      <View style={styles.card}>
        <View style={[styles.picture, !avatarUrl && styles.placeholder]}>
          {avatarUrl ? (
            <MiniAvatar uri={avatarUrl} size={SIZE} />
          ) : (
            <Icon name="user" size={SIZE / 2} color={Color.Majorelle[300]} />
          )}
        </View>
        <DeprecatedBody2 role="heading" style={styles.text}>
          {I18n.t(name ? 'UTILS.HI' : 'UTILS.HI_WITHOUT_NAME', { name })}
        </DeprecatedBody2>
        <DeprecatedCaption style={styles.text}>{email}</DeprecatedCaption>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { marginBottom: unit(1), paddingTop: (2 * SIZE) / 3, backgroundColor: HEADER_COLOR },
  card: {
    alignItems: 'center',
    // Covers the band's last line, which a fraction of a point would otherwise leave in sight.
    marginBottom: -1,
    paddingHorizontal: unit(2),
    borderTopLeftRadius: unit(2.5),
    borderTopRightRadius: unit(2.5),
    backgroundColor: Color.White,
  },
  picture: {
    width: SIZE,
    height: SIZE,
    marginTop: -SIZE / 2,
    marginBottom: unit(1),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: Color.White,
  },
  placeholder: { borderColor: theme.support, backgroundColor: theme.background.support },
  text: { maxWidth: '100%', textAlign: 'center' },
});
