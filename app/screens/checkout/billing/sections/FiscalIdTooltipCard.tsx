import { Icon } from 'mobile-ui/corvel/Icon';
import { Text } from 'mobile-ui/corvel/Text';
import { resolveColor } from 'mobile-ui/corvel/tokens/resolveColor';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { StyleSheet, View } from 'react-native';
import { checkoutTranslation } from '../../checkoutTranslation';

interface IFiscalIdTooltipCardProps {
  /** An "error" also has a link to support. */
  type: keyof typeof LOOKS;
  title?: string;
  body: string;
  onPress: () => void;
}

const LOOKS = {
  warning: { icon: 'exclamation-circle', ink: 'feedback.warning.pure', ground: 'feedback.warning.100' },
  error: { icon: 'exclamation-triangle', ink: 'feedback.negative.pure', ground: 'feedback.negative.100' },
} as const;

/** Explains that another account already has this document. */
export function FiscalIdTooltipCard({ type, title, body, onPress }: IFiscalIdTooltipCardProps) {
  const { icon, ink, ground } = LOOKS[type];
  const support = checkoutTranslation('BILLING_DATA.DUPLICATE_FISCAL_ID.SUPPORT_BUTTON_LABEL');
  return (
    <View style={[styles.card, { backgroundColor: resolveColor(ground) }]}>
      <Icon name={icon} color={ink} />
      <View style={styles.texts}>
        {title ? (
          <Text bold color="neutral.dark.400">
            {title}
          </Text>
        ) : null}
        <Text size="sm" color="neutral.dark.400">
          {body}
        </Text>
        {type === 'error' && (
          <Touchable accessibilityLabel={support} style={styles.support} onPress={onPress}>
            <Text size="sm" semibold color="brand.pure">
              {support}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', gap: unit(1), padding: unit(2), borderRadius: unit(1) },
  texts: { flex: 1, gap: unit(0.5) },
  support: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: MIN_TOUCH_SIZE, marginBottom: -unit(1.5) },
});
