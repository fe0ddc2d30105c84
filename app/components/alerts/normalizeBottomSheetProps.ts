import type { BottomSheetAlertProps } from 'mobile-ui/alert-sheet/BottomSheetAlertProps';
import type { ActionAlertInfo, AlertHandlers } from './ActionAlertInfo';

export function normalizeBottomSheetProps(
  info: ActionAlertInfo | undefined,
  { onPrimaryPress, onSecondaryPress, onDismiss }: AlertHandlers,
): BottomSheetAlertProps {
  if (!info) return { visible: false };

  const button = (title: string | undefined, onPress: () => void, accessibilityLabel?: string) =>
    title ? { title, onPress, accessibilityLabel, preventDismiss: info.autoDismiss === false } : undefined;

  return {
    ...info,
    onDismiss,
    primaryButton: button(info.primaryButtonText, onPrimaryPress, info.primaryAccessibilityLabel),
    secondaryButton: button(info.secondaryButtonText, onSecondaryPress, info.secondaryAccessibilityLabel),
  };
}
