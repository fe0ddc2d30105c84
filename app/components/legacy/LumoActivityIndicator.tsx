import { I18n } from 'app/config/translations/I18n';
import { COLOR_SWATCH_1 } from 'mobile-ui/legacy/legacyPalette';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

const [PURPLE] = COLOR_SWATCH_1.GRADIENT;

export function LumoActivityIndicator({ size = 'large', color = PURPLE, ...props }: ActivityIndicatorProps) {
  return <ActivityIndicator aria-label={I18n.t('MOBILE_UI.LOADING')} size={size} color={color} {...props} />;
}
