/*
 * Draws a warning card with the email of the other account, if there is one, and a link to the
 * login. It keeps no state: the fiscal page renders it only while the current entry has a
 * duplicate record. Pressing the link reports the click and then navigates.
 */
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { WelcomeRoutes } from 'app/navigation/routes/welcome';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { AccountRecoveryAT } from 'app/screens/auth/account-recovery/AccountRecoveryAT';
import { Icon } from 'mobile-ui/corvel/Icon';
import { useColors } from 'mobile-ui/corvel/useColors';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import type { FiscalType } from './FiscalEntries';

interface IDuplicateFiscalIdSupportProps {
  /**
   * Only tells the tracker which mode the click came from; the texts of the card are the same for
   * both.
   */
  type: FiscalType;
  /** Of the account that holds the fiscal id, as far as the server shows it. */
  accountEmail?: string;
}

/** Names the account that already has this fiscal id, and leads to its login. */
export function DuplicateFiscalIdSupport({ type, accountEmail }: IDuplicateFiscalIdSupportProps) {
  const t = useTranslation('WELCOME.FISCAL.DUPLICATE_FEEDBACK');
  // Handed on to the login unchanged, so what the onboarding was opened with, such as a referral
  // code, isn't lost on the way.
  const onboardingParams = useRouteParams();
  const [backgroundColor, borderColor] = useColors('feedback.warning.100', 'feedback.warning.400');

  function openLogin() {
    AccountRecoveryAT.clickNavigateToLogin({ from: type });
    NavigationService.navigate(WelcomeRoutes.Login, onboardingParams);
  }

  return (
    <View style={[styles.card, { backgroundColor, borderColor }]}>
      <Icon name="exclamation-circle" size={20} color="feedback.warning.400" />
      <View style={styles.texts}>
        <Text.Body2 height={20}>{t('TITLE')}</Text.Body2>
        {!!accountEmail && <Text.Body2 weight="600">{accountEmail}</Text.Body2>}
        <Text.Body2 height={20}>{t('DESCRIPTION')}</Text.Body2>
        <Touchable
          role="link"
          accessibilityLabel={t('BUTTON')}
          behavior="opacity"
          style={styles.link}
          onPress={openLogin}
        >
          <Text.Subhead underline>{t('BUTTON')}</Text.Subhead>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The link has a minimum touch height that already leaves room around its text, so the card's
 * bottom padding is smaller than that of the other sides.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: unit(1),
    marginTop: unit(2),
    padding: unit(2),
    paddingBottom: unit(0.5),
    borderWidth: 1,
    borderRadius: unit(2),
  },
  texts: { flex: 1, gap: unit(0.25) },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: MIN_TOUCH_SIZE },
});
