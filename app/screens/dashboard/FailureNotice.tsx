import { SectionContainer } from 'app/components/widgets/frame/SectionContainer';
import { I18n } from 'app/config/translations/I18n';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { Button } from 'mobile-ui/corvel/Button';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';

/** Stands over the widgets of the last load that has worked, if they are still true. */
export function FailureNotice({ retry }: { retry: () => void }) {
  return (
    <SectionContainer noShadow style={styles.card}>
      <Text.Body1 role="alert" weight="700" color={WidgetColors.DeepPurple}>
        {I18n.t('DASHBOARD.FAILED')}
      </Text.Body1>
      <Text.Body2 color={WidgetColors.Subtitle}>{I18n.t('ERROR_STATE.MESSAGE')}</Text.Body2>
      <Button
        size="lg"
        text={I18n.t('ERROR_STATE.RETRY_LABEL')}
        variant="outline"
        onPress={retry}
        style={styles.button}
      />
    </SectionContainer>
  );
}

const styles = StyleSheet.create({
  card: { padding: unit(2), gap: unit(0.5), backgroundColor: Color.White },
  button: { marginTop: unit(1) },
});
