import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { MaybeTouchable } from 'mobile-ui/touchable/MaybeTouchable';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { borderStyle } from './themes/borderStyle';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

export type AlertStatus = 'info' | 'success' | 'warning' | 'danger';

interface IAlertProps {
  status?: AlertStatus;
  title?: string;
  body?: ReactNode;
  onPress?: () => void;
  /** Shows the close glyph. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Alert({ status = 'info', title, body, onPress, onClose, style }: IAlertProps) {
  const theme = useComponentTheme('Alert', useColorMode());
  const { base } = theme.base;
  const tone = theme.base[status];
  const { padding, icon, title: titleLook } = body ? base : theme.titleOnly.base;
  const [paddingTop, paddingBottom] =
    'top' in padding ? [padding.top, padding.bottom] : [padding.vertical, padding.vertical];
  const box = {
    backgroundColor: tone.backgroundColor,
    paddingHorizontal: padding.horizontal,
    paddingTop,
    paddingBottom,
  };

  return (
    <View style={[styles.alert, borderStyle(base.border), box, style]}>
      <MaybeTouchable
        condition={!!onPress}
        behavior="opacity"
        hitSlop={base.padding.vertical}
        style={styles.message}
        onPress={onPress}
      >
        <Icon
          name={tone.icon.name}
          size={base.icon.size}
          color={tone.icon.color}
          style={{ marginTop: icon.margin.top, marginRight: icon.margin.right }}
        />
        <View style={[styles.texts, { gap: base.body.margin.top }]}>
          {!!title && (
            <Text semibold size={titleLook.textSize} color={titleLook.color}>
              {title}
            </Text>
          )}
          {typeof body === 'string' ? (
            <Text size={base.body.textSize} color={base.body.color}>
              {body}
            </Text>
          ) : (
            body
          )}
        </View>
      </MaybeTouchable>
      {onClose && (
        <Touchable
          accessibilityLabel={mobileUITranslation('CLOSE_NOTICE')}
          hitSlop={hitSlopFor(base.close.size)}
          style={{ marginLeft: base.close.margin.left, alignSelf: body ? 'flex-start' : 'center' }}
          onPress={onClose}
        >
          <Icon name={base.close.name} size={base.close.size} color={base.close.color} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  alert: { flexDirection: 'row', alignItems: 'flex-start' },
  message: { flex: 1, alignSelf: 'center', flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, alignSelf: 'center' },
});
