import errorPicture from 'app/assets/images/error.svg';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { clipboard } from 'app/platform/clipboard';
import { device } from 'app/platform/device';
import { Image } from 'app/platform/Image';
import { urlOpener } from 'app/platform/urlOpener';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HelpNumbers } from './HelpNumbers';

export interface Crash {
  error: Error;
  errorId: string;
}

/** Stands outside every provider, and has its texts in place because the translations may be what failed. */
export function CrashScreen({ error, errorId }: Crash) {
  const [isCopied, setIsCopied] = useState(false);
  const details = [
    `> INFORMAÇÕES DE ERRO VERSÃO: ${device.packageVersion}`,
    `ErrorID: ${errorId}`,
    `Mensagem: ${error.message}`,
    `Stack: ${error.stack}`,
  ].join('\n');

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.column}>
        <Image source={errorPicture} resizeMode="contain" style={styles.picture} />
        <Text.Headline2 role="heading" strong align="center" style={styles.title}>
          Oops, temos um problema.
        </Text.Headline2>
        <PrimaryButton
          text="Enviar detalhes"
          variant={ButtonVariants.Dark}
          style={styles.button}
          onPress={() => mailToSupport(details)}
        />
        <PrimaryButton
          text={isCopied ? 'Detalhes copiados' : 'Copiar detalhes'}
          variant={ButtonVariants.Dark}
          style={styles.button}
          onPress={() => clipboard.copy(details).then(setIsCopied)}
        />
        <Text.Body2 strong selectable align="center">
          {`Entre em contato com nosso atendimento, informando o id #${errorId}.`}
        </Text.Body2>
        <HelpNumbers />
      </View>
    </ScrollView>
  );
}

function mailToSupport(details: string): void {
  const subject = encodeURIComponent(`Erro ao usar App do Velmori versão ${device.packageVersion}`);
  urlOpener
    .open(`mailto:${Environment.SUPPORT_EMAIL}?subject=${subject}&body=${encodeURIComponent(details)}`)
    .catch((error) => LoggerService.warning(error, { scope: 'CrashScreen.mailToSupport' }));
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.White },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: unit(4) },
  column: { width: '80%', gap: unit(2) },
  picture: { width: '100%', height: unit(24) },
  title: { marginVertical: unit(1) },
  button: { width: '100%' },
});
