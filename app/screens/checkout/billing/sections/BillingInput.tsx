import { type IVelmoriTextInputProps, VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { type TextKey, textsOf } from '../IBillingDataFormData';
import type { BillingModal } from '../useBillingDataModal';

interface IBillingInputProps extends IVelmoriTextInputProps {
  hook: BillingModal;
  entry: TextKey;
}

/** People may leave these empty and press what stands below, which an error would move away in a browser. */
const MAY_BE_PASSED_OVER: TextKey[] = ['fiscalId', 'recoverFiscalId.email'];

/** The text field of one entry. A given `error` takes the place of the entry's own. */
export function BillingInput({ hook, entry, error, ...input }: IBillingInputProps) {
  const { value, valid, enabled, error: ownError } = hook.billingData[entry];
  return (
    <VelmoriTextInput
      {...textsOf(entry)}
      {...hook.focus.inputProps(entry)}
      value={value}
      error={error || (enabled && !valid ? ownError : undefined)}
      disabled={!enabled}
      autoCorrect={false}
      onChangeText={(text) => hook.onChangeTextHandler(entry, text)}
      onBlur={() => (value !== '' || !MAY_BE_PASSED_OVER.includes(entry)) && hook.onInputBlurHandler(entry)}
      {...input}
    />
  );
}
