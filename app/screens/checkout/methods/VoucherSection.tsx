import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { CheckoutRoutes } from 'app/navigation/routes/checkout';
import type { CartVoucher } from 'app/services/checkout/Cart';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { normalizeDiscountLabel } from '../rules/chargeLines';

interface IVoucherSectionProps {
  voucher?: CartVoucher;
  error?: string;
  onRemove: () => unknown;
}

export function VoucherSection({ voucher, error, onRemove }: IVoucherSectionProps) {
  const t = useTranslation('CHECKOUT.PAYMENT_METHOD.VOUCHER_CARD');
  const cell = { error: !!error, onPress: () => NavigationService.navigate(CheckoutRoutes.AddVoucher) };
  const name = voucher && normalizeDiscountLabel(voucher.title || voucher.id);

  return (
    <ListTable.Container title={t('SECTION_TITLE')} error={error}>
      {name ? (
        <ListTable.CardCell
          {...cell}
          avatar={<Icon name={IconName.Check} size={unit(3)} color={Color.Semantic.Success} />}
          title={
            <View style={styles.applied}>
              <Text.Subhead>{name}</Text.Subhead>
              <Text.Caption color={Color.Text.SlateGray}>{t('SUCCESSFULLY_APPLIED')}</Text.Caption>
            </View>
          }
          holdsButton
          decorationIndicator={
            <Touchable behavior="opacity" style={styles.remove} onPress={() => onRemove()}>
              <Text.Body2 variation="link">{t('REMOVE_BTN')}</Text.Body2>
            </Touchable>
          }
        />
      ) : (
        <ListTable.CardCell
          {...cell}
          avatar={<Icon name={IconName.Ticket} size={unit(3)} color={Color.Grays[900]} />}
          title={t('EMPTY')}
          titleTextVariation="Body2"
          accessibilityLabel={t('EMPTY')}
        />
      )}
    </ListTable.Container>
  );
}

const styles = StyleSheet.create({
  applied: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: unit(1) },
  // Makes the touch area large enough for a thumb, without making the row higher.
  remove: { padding: unit(1.75), margin: -unit(1.75) },
});
