import { I18n } from 'app/config/translations/I18n';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { BottomSheetTermsTestID } from './BottomSheetTermsTestID';

interface IBottomSheetHeaderProps {
  title?: string;
  close: () => void;
  disabledClose?: boolean;
  hideCloseButton?: boolean;
}

const { Grays, Text: TextColors } = LightThemeColors;

export function BottomSheetHeader({ title, close, disabledClose, hideCloseButton }: IBottomSheetHeaderProps) {
  return (
    <View style={styles.header}>
      <Text.Headline4
        role="heading"
        accessibilityLabel={title}
        numberOfLines={1}
        align="center"
        color={TextColors.DarkGray}
        style={styles.title}
      >
        {title}
      </Text.Headline4>
      {!hideCloseButton && (
        <Touchable
          accessibilityLabel={I18n.t('UTILS.CLOSE')}
          testID={BottomSheetTermsTestID.CloseButton}
          borderless
          hitSlop={20}
          disabled={disabledClose}
          style={styles.close}
          onPress={close}
        >
          <Icon name={IconName.Close} size={28} color={Grays[disabledClose ? 600 : 900]} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { justifyContent: 'center', minHeight: unit(8), borderBottomWidth: 1, borderBottomColor: Grays[400] },
  title: { marginHorizontal: unit(7) },
  close: { position: 'absolute', left: unit(2) },
});
