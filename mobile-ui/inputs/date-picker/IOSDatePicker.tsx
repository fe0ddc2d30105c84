import { I18n } from 'app/config/translations/I18n';
import { DateTimePicker, type IDateTimePickerProps } from 'app/platform/DateTimePicker';
import { AnchorButton } from 'mobile-ui/buttons/AnchorButton';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { StyleSheet, View } from 'react-native';
import { TestIDS } from './TestIDS';

export interface IIOSDatePickerProps extends IDateTimePickerProps {
  visible?: boolean;
  /** The texts of the two buttons. */
  done?: string;
  cancel?: string;
  donePress?: () => void;
  cancelPress?: () => void;
  onOverlayPress?: () => void;
}

const IOS_PICKER_HEIGHT = 216;
const IOS_TRAY_HEIGHT = 40;
const BACKDROP_COLOR = 'rgba(0, 0, 0, 0.1)';
const theme = defaultTheme();

/** The spinner in a tray that slides up, under a cancel and a confirm button. */
export function IOSDatePicker({
  visible = false,
  done = I18n.t('UTILS.CONFIRM'),
  cancel = I18n.t('UTILS.CANCEL'),
  donePress,
  cancelPress,
  onOverlayPress,
  textColor = theme.darkTitle,
  ...pickerProps
}: IIOSDatePickerProps) {
  const title = mobileUITranslation(
    pickerProps.mode === 'time' ? 'DATE_PICKER.CHOOSE_TIME' : 'DATE_PICKER.CHOOSE_DATE',
  );
  return (
    <Sheet
      visible={visible}
      label={title}
      hasGrip={false}
      dragFrom="none"
      backdropColor={BACKDROP_COLOR}
      backdropTestID={TestIDS.ModalOverlay}
      onDismiss={() => onOverlayPress?.()}
    >
      <View style={styles.tray}>
        <AnchorButton text={cancel} testID={TestIDS.CancelBtn} onPress={cancelPress} />
        <AnchorButton text={done} testID={TestIDS.DoneBtn} onPress={donePress} />
      </View>
      <View style={styles.spinner}>
        <DateTimePicker
          accentColor={theme.primary}
          {...pickerProps}
          display="spinner"
          textColor={textColor}
          accessibilityLabel={title}
          testID={TestIDS.Picker}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  tray: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: IOS_TRAY_HEIGHT,
    paddingHorizontal: unit(2),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border,
  },
  spinner: { height: IOS_PICKER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
