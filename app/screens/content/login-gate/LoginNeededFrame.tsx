import { LumoActivityIndicator } from 'app/components/legacy/LumoActivityIndicator';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

export interface ILoginNeededFrameProps {
  message?: string;
  /** Adds a link back. */
  onGoBack?: () => void;
  goBackLabel?: string;
  goToLoginScreen: () => void;
  goToSignUpScreen: () => void;
  isLoading?: boolean;
}

const BUTTON = { size: ButtonSizes.L, variant: ButtonVariants.Dark };

export function LoginNeededFrame(props: ILoginNeededFrameProps) {
  const t = useTranslation('LOGIN_GATE');
  const { message, onGoBack, goBackLabel, goToLoginScreen, goToSignUpScreen, isLoading } = props;

  return (
    <View style={styles.screen}>
      {isLoading ? (
        <LumoActivityIndicator />
      ) : (
        <>
          <Text.Headline4 role="heading" align="center" style={styles.message}>
            {message || t('MESSAGE')}
          </Text.Headline4>
          <PrimaryButton {...BUTTON} text={t('SIGN_IN')} onPress={goToLoginScreen} />
          <SecondaryButton {...BUTTON} text={t('SIGN_UP')} onPress={goToSignUpScreen} />
          {onGoBack && (
            <Touchable style={styles.link} onPress={onGoBack}>
              <Text.Body1 variation="link">{goBackLabel || t('GO_BACK')}</Text.Body1>
            </Touchable>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit(2),
    padding: unit(2),
    backgroundColor: Color.White,
  },
  message: { marginBottom: unit(2) },
  link: { padding: unit(1.5) },
});
