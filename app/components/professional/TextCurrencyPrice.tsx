import { LocaleService } from 'app/services/locale/LocaleService';
import { Text } from 'mobile-ui/typography/Text';
import type { TextProps } from 'mobile-ui/typography/TextBase';

interface ITextCurrencyPriceProps extends TextProps {
  price: number;
  currency?: string;
  options?: Intl.NumberFormatOptions;
}

export function TextCurrencyPrice({ price, currency, options, ...textProps }: ITextCurrencyPriceProps) {
  return <Text.Body2 {...textProps}>{LocaleService.formatPrice({ price, currency, options })}</Text.Body2>;
}
