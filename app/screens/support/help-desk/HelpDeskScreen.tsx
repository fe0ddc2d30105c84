import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'app/config/translations/useTranslation';
import { goBackOrHome } from 'app/navigation/leaveToHome';
import { clipboard } from 'app/platform/clipboard';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { CustomMarkdown } from 'mobile-ui/markdown/CustomMarkdown';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { boolText, MISSING, RELEASE_NOTES_LABEL, type Row, reportText, shownRows } from './report';
import { useDiagnostics } from './useDiagnostics';

const isOnWhen = (globalName: string) => (globalName in globalThis ? 'Ativado' : 'Desativado');

/** The technical facts that the support team asks for. While this is open, the clipboard holds the newest report. */
export function HelpDeskScreen() {
  const t = useTranslation('HELPDESK');
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const facts = useDiagnostics();
  const report = reportText(facts);

  useEffect(() => {
    void clipboard.copy(report);
  }, [report]);

  return (
    <View style={styles.screen}>
      <NavBar title={t('TITLE')} themeColor="light" showShadow onPressGoBack={() => goBackOrHome(navigation)} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + unit(12) }]}>
        <PrimaryButton
          text={t('COPY')}
          variant={ButtonVariants.Dark}
          style={styles.copy}
          textStyle={styles.copyLabel}
          onPress={() => clipboard.copy(report)}
        />
        {facts.releaseNotes ? (
          <Group title={RELEASE_NOTES_LABEL}>
            <CustomMarkdown content={facts.releaseNotes} color="brand.pure" textSize={14} />
          </Group>
        ) : (
          <Section row={[RELEASE_NOTES_LABEL, undefined]} />
        )}
        {shownRows(facts).map((row) => (
          <Section key={row[0]} row={row} />
        ))}
        {facts.deviceInfo ? (
          <Section row={[t('DEVICE_INFO_TITLE'), facts.deviceInfo]} />
        ) : (
          <Group title={t('DEVICE_INFO_TITLE')} />
        )}
        <Group title="Feature Flags State:">
          {facts.flags?.map(([key, value]) => (
            <KeyRow key={key} name={key}>
              <View style={[styles.tag, value === boolText(true) ? styles.on : styles.off]}>
                <Text.Body3 weight="700" color={Color.White}>
                  {value}
                </Text.Body3>
              </View>
            </KeyRow>
          ))}
        </Group>
        {!facts.isProduction && (
          <>
            <Group title="RemoteConfigKeys with Test:">
              {facts.experiments?.map(([key, value]) => (
                <KeyRow key={key} name={key}>
                  <Text.Body3 weight="600" selectable style={styles.value}>
                    {value}
                  </Text.Body3>
                </KeyRow>
              ))}
            </Group>
            <Section row={['Hermes:', isOnWhen('HermesInternal')]} />
            <Section row={['Nova Arquitetura:', isOnWhen('nativeFabricUIManager')]} />
          </>
        )}
      </ScrollView>
    </View>
  );
}

function Section({ row: [label, value] }: { row: Row }) {
  return (
    <Text.Body2 height={20} selectable>
      <Text.Body2 height={20} weight="600">
        {label}
      </Text.Body2>{' '}
      {value || MISSING}
    </Text.Body2>
  );
}

/** Shows a spinner until its children are there. */
function Group({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View>
      <Text.Body2 role="heading" height={24} weight="600">
        {title}
      </Text.Body2>
      {children ?? <LoadingSpinner size={unit(3)} />}
    </View>
  );
}

function KeyRow({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text.Body3 selectable style={styles.name}>
        {name}
      </Text.Body3>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.White },
  content: { gap: unit(2), padding: unit(3) },
  copy: { width: '100%', paddingHorizontal: 0 },
  copyLabel: { textTransform: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(2),
    paddingVertical: unit(1),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Color.Border,
  },
  name: { flex: 1 },
  value: { maxWidth: '40%' },
  tag: { width: unit(4), height: unit(4), alignItems: 'center', justifyContent: 'center', borderRadius: unit(2) },
  on: { backgroundColor: Color.Semantic.Success },
  off: { backgroundColor: Color.Semantic.Danger },
});
