import { useTranslation } from 'app/config/translations/useTranslation';
import { os } from 'app/platform/os';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { KeyboardNavigationAccessory } from 'mobile-ui/keyboard/KeyboardNavigationAccessory';
import { LoadingOverlay } from 'mobile-ui/loading/LoadingOverlay';
import { NavButton } from 'mobile-ui/nav-bar/NavButton';
import { Pager } from 'mobile-ui/pager/Pager';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProgressBar } from './ProgressBar';
import { AddressForm } from './sections/AddressForm';
import { FiscalIdForm } from './sections/FiscalIdForm';
import { RecoverFiscalIdForm } from './sections/RecoverFiscalIdForm';
import { type IBillingDataModalProps, useBillingDataModal } from './useBillingDataModal';
import { ACCESSORY_ID } from './useBillingFocus';

const testID = 'BillingDataModal';
const ANDROID_TOP_MARGIN = 70;
const DISMISS_DISTANCE = 80;

/** Asks for what the invoice needs and the profile lacks. The typed texts stay when the form is closed. */
export function BillingDataModal(props: IBillingDataModalProps) {
  const t = useTranslation('CHECKOUT.BILLING_DATA');
  const { height } = useWindowDimensions();
  const hook = useBillingDataModal(props);
  const { stepIndex, totalSteps, duplicateFiscalId, focus, close } = hook;

  const pages = [
    { key: 'fiscalId', content: <FiscalIdForm hook={hook} /> },
    ...(duplicateFiscalId ? [{ key: 'recoverFiscalId', content: <RecoverFiscalIdForm hook={hook} /> }] : []),
    { key: 'address', content: <AddressForm hook={hook} testID={`${testID}-AddressFormAddressForm`} /> },
  ];

  const header = (
    <View style={styles.header} testID={`${testID}-NavHeader`}>
      <NavButton.Close
        tintColor={Color.Text.DarkGray}
        testID={`${testID}-NavHeader-Close`}
        onPress={() => close('nav-button')}
      />
      <ProgressBar steps={totalSteps} current={stepIndex + 1} testID={`${testID}-Progress`} />
    </View>
  );

  return (
    <Sheet
      visible={props.display}
      label={t('LABEL')}
      header={header}
      hasGrip={false}
      dragFrom="handle"
      dismissDistance={DISMISS_DISTANCE}
      snapHeights={[height]}
      topOffset={os.name === 'android' ? ANDROID_TOP_MARGIN : undefined}
      onOpened={() => focus.focusStep(stepIndex)}
      onDismiss={(reason) => close(reason === 'drag' ? 'dragging-dismiss' : undefined)}
    >
      <View style={styles.body} testID={testID}>
        <Pager index={stepIndex} pages={pages} onSettled={(index) => props.display && focus.focusStep(index)} />
        <LoadingOverlay hidden={!hook.loading} />
      </View>
      <KeyboardNavigationAccessory
        {...focus.accessoryProps}
        nativeID={ACCESSORY_ID}
        doneButtonLabel={t('FORM.CLOSE_BUTTON')}
        testID={`${testID}-KeyboardNavAccessory`}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: unit(7), gap: unit(1), paddingRight: unit(3) },
  body: { flex: 1 },
});
