import { CheckoutAT } from 'app/components/checkout/CheckoutAT';
import { useState } from 'react';
import type { TextInput } from 'react-native';
import type { TextKey } from './IBillingDataFormData';
import type { BillingData, BillingStep } from './useCheckoutBillingData';

export type Trigger = 'button' | 'keyboard';

export const ACCESSORY_ID = 'some-unique-id';

const FOREIGN_ID = 'foreignFiscalInformation.foreignFiscalId';
const EMAIL = 'recoverFiscalId.email';
const POSTAL_CODE = 'address.postalCode';
const ADDRESS: TextKey[] = [
  POSTAL_CODE,
  'address.address',
  'address.number',
  'address.additionalDetail',
  'address.neighborhood',
  'address.city',
];

/** How the return key and the keyboard's arrows move through the fields. At the end of a step they save it. */
export function useBillingFocus(billing: BillingData, submit: (step: BillingStep, trigger: Trigger) => unknown) {
  const { billingData, duplicateFiscalId } = billing;
  const [inputs] = useState(() => new Map<TextKey, TextInput | null>());
  const [focusedInputId, setFocusedInputId] = useState<TextKey>();

  const documentKey = billingData.foreign.value ? FOREIGN_ID : 'fiscalId';
  const order: TextKey[] = ['name', documentKey, ...(duplicateFiscalId ? [EMAIL as TextKey] : []), ...ADDRESS];
  const neighbour = (key: TextKey | undefined, offset: 1 | -1) => key && order[order.indexOf(key) + offset];
  const focus = (key: TextKey) => inputs.get(key)?.focus();

  /** The step that must be saved on the way to this field. */
  function stepBefore(key: TextKey): BillingStep | undefined {
    if (key === POSTAL_CODE && duplicateFiscalId) return 'recoverFiscalId';
    return key === POSTAL_CODE || key === EMAIL ? 'fiscalId' : undefined;
  }

  function canGoOnTo(key: TextKey | undefined): key is TextKey {
    if (!key) return false;
    const step = stepBefore(key);
    if (!step) return billingData[key].enabled;
    return !(step === 'fiscalId' ? billing.fiscalIsRequired : billing.recoverFiscalIsRequired);
  }

  function report(inputKey: TextKey) {
    const personal = inputKey === EMAIL ? 'email' : 'name';
    const targetSection = ADDRESS.includes(inputKey) ? 'address' : personal;
    CheckoutAT.navigateFiscalModal({ targetSection, inputKey, trigger: 'keyboard' });
  }

  function goOnTo(key: TextKey | undefined) {
    if (!canGoOnTo(key)) return;
    const step = stepBefore(key);
    if (step) submit(step, 'button');
    else focus(key);
    report(key);
  }

  function goBackTo(key: TextKey) {
    if (key === documentKey) billing.returnToFiscalStep();
    else focus(key);
    report(key);
  }

  function onReturnKey(key: TextKey) {
    const next = neighbour(key, 1);
    if (next) goOnTo(next);
    else if (!billing.addressIsRequired) submit('address', 'keyboard');
  }

  const previous = neighbour(focusedInputId, -1);
  const next = neighbour(focusedInputId, 1);
  return {
    /** Runs after an animation, so a person who already types in a field of the step stays there. */
    focusStep(index: number) {
      const laterStep = duplicateFiscalId ? [EMAIL as TextKey] : ADDRESS;
      const fields: TextKey[] = index === 0 ? ['fiscalId', 'name', FOREIGN_ID] : laterStep;
      const first = fields.find((key) => billingData[key].enabled);
      if (first && !fields.some((key) => inputs.get(key)?.isFocused())) focus(first);
    },
    inputProps: (key: TextKey) => ({
      ref: (input: TextInput | null) => void inputs.set(key, input),
      inputAccessoryViewID: ACCESSORY_ID,
      returnKeyType: neighbour(key, 1) ? ('next' as const) : ('send' as const),
      onFocus: () => setFocusedInputId(key),
      onSubmitEditing: () => onReturnKey(key),
    }),
    accessoryProps: {
      previousArrowDisabled: !previous || !billingData[previous].enabled,
      nextArrowDisabled: !canGoOnTo(next),
      onPrevious: () => previous && goBackTo(previous),
      onNext: () => goOnTo(next),
    },
  };
}
