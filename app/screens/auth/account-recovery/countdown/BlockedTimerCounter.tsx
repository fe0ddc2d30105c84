import { I18n } from 'app/config/translations/I18n';
import type { TranslationKey } from 'app/config/translations/TranslationKey';
import { Color } from 'mobile-ui/colors/Color';
import { Text } from 'mobile-ui/typography/Text';
import { useTimeCounter } from './useTimeCounter';

interface IBlockedTimerCounterProps {
  /** When the lock ends, in ISO 8601. */
  expiredAt: string;
  onTimeExpired?: () => void;
  /** A text with the placeholder `timer`. */
  i18nScope?: TranslationKey;
  /** Hides the time left; the countdown goes on. */
  hideTimer?: boolean;
}

export function BlockedTimerCounter({
  expiredAt,
  onTimeExpired,
  i18nScope = 'UTILS.TRY_AGAIN_IN',
  hideTimer,
}: IBlockedTimerCounterProps) {
  const timer = useTimeCounter(expiredAt, onTimeExpired);
  if (hideTimer) return null;
  return (
    <Text.Body2 role="timer" color={Color.Text.MediumGray}>
      {I18n.t(i18nScope, { timer })}
    </Text.Body2>
  );
}
