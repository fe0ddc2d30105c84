import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { checkoutTranslation } from '../checkoutTranslation';
import { CheckoutScreenContainer } from '../components/CheckoutScreenContainer';
import { useCheckoutPlans } from '../hooks/useCheckoutPlans';

export function CheckoutSelectPlansScreen() {
  const { cards, isLoading, setSelectedPlan, removePlans, paymentOnlyWithSub } = useCheckoutPlans();
  return (
    <CheckoutScreenContainer
      title={checkoutTranslation('PLANS_PRODUCT.SCREEN_TITLE')}
      isLoading={isLoading}
      containerStyle={styles.list}
      testID="CheckoutSelectPlansScreen"
    >
      {cards.map(({ id, title, subtitle, description, selected }) => (
        <ListTable.CardCell
          key={id}
          title={title}
          titleStrong
          body={
            <View style={styles.body}>
              {subtitle ? <Text.Body1 variation="primary">{subtitle}</Text.Body1> : null}
              {description ? <Text.Body2 color={Color.Text.SlateGray}>{description}</Text.Body2> : null}
            </View>
          }
          selected={selected}
          selectionStyle="border"
          decorationIndicator={selected ? 'check' : 'none'}
          onPress={() => setSelectedPlan(id)}
        />
      ))}
      {!paymentOnlyWithSub && (
        <Touchable behavior="opacity" style={styles.remove} onPress={() => removePlans()}>
          <Text.Button2 underline color={Color.Text.MediumGray}>
            {checkoutTranslation('PLANS_PRODUCT.REMOVE_BUTTON')}
          </Text.Button2>
        </Touchable>
      )}
    </CheckoutScreenContainer>
  );
}

const styles = StyleSheet.create({
  list: { gap: unit(2) },
  body: { gap: unit(1) },
  remove: { alignSelf: 'center', padding: unit(1.5) },
});
