import { CustomKeyboardView, type ICustomKeyboardViewProps } from 'app/components/step-layout/CustomKeyboardView';
import { I18n } from 'app/config/translations/I18n';
import { ButtonRadiusVariants } from 'mobile-ui/buttons/ButtonRadiusVariants';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';
import { ReceptionTestID } from './ReceptionTestID';

const ACTIONS = {
  Next: { label: 'INITIAL_RECEPTION.ACTIONS.CONTINUE', testID: ReceptionTestID.NextButton },
  Send: { label: 'INITIAL_RECEPTION.ACTIONS.SEND', testID: ReceptionTestID.SendButton },
  Close: { label: 'INITIAL_RECEPTION.ACTIONS.CLOSE', testID: ReceptionTestID.CloseButton },
} as const;

type ActionButtonWrapperTypes = keyof typeof ACTIONS;

interface IActionButtonWrapperProps
  extends Pick<ICustomKeyboardViewProps, 'children' | 'onPress' | 'disabled' | 'loading' | 'showsEnd'> {
  action?: ActionButtonWrapperTypes;
}

/** A page with its one button at the bottom, above the keyboard. */
export function ActionButtonWrapper({ action = 'Next', ...props }: IActionButtonWrapperProps) {
  const { label, testID } = ACTIONS[action];
  return (
    <CustomKeyboardView
      {...props}
      testID={testID}
      btnText={I18n.t(label)}
      btnColor={SessionCardColors.primary}
      btnRadiusVariant={ButtonRadiusVariants.Square}
      btnStyle={styles.button}
      btnTextStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  button: { maxHeight: unit(6), borderRadius: unit(1) },
  label: { fontSize: 16, textTransform: 'none' },
});
