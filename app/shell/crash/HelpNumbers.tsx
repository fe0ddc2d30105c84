import { LoggerService } from 'app/config/logging/LoggerService';
import { urlOpener } from 'app/platform/urlOpener';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

const LINES = [
  ['CVV: 188', 'tel:188'],
  ['SAMU: 192', 'tel:192'],
] as const;

/**
 * For screens that replace the whole app, and the way to urgent care with it. Needs no provider: its texts stand here,
 * and not in the translations.
 */
export function HelpNumbers({ color }: { color?: string }) {
  return (
    <View style={styles.block}>
      <Text.Body2 align="center" color={color}>
        Em risco agora? Ligue de graça, 24 horas:
      </Text.Body2>
      <View style={styles.lines}>
        {LINES.map(([line, link]) => (
          <Touchable
            key={link}
            accessibilityLabel={`Ligar para o ${line}`}
            style={styles.line}
            onPress={() => dial(link)}
          >
            <Text.Body1 strong color={color}>
              {line}
            </Text.Body1>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/** Where dialling fails, as on a tablet, the number can still be read. */
function dial(link: string): void {
  urlOpener.open(link).catch((error) => LoggerService.warning(error, { scope: 'HelpNumbers' }));
}

const styles = StyleSheet.create({
  block: { marginTop: unit(1) },
  lines: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  line: { minHeight: MIN_TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: unit(2) },
});
