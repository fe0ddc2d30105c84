import { renderHook } from '@testing-library/react-native';
import type { TextInput } from 'react-native';
import { defineInitialData } from './billingForm';
import { useBillingFocus } from './useBillingFocus';
import type { BillingData } from './useCheckoutBillingData';

test.each([
  ['takes the focus if nobody types yet', false, 1],
  ['leaves the focus to a field in which the person types', true, 0],
])('a step that has come to rest %s', (_case, isTyping, focused) => {
  const billing = { billingData: defineInitialData() } as BillingData;
  const { inputProps, focusStep } = renderHook(() => useBillingFocus(billing, jest.fn())).result.current;
  const focus = jest.fn();
  inputProps('address.postalCode').ref({ focus, isFocused: () => false } as unknown as TextInput);
  inputProps('address.number').ref({ isFocused: () => isTyping } as TextInput);
  focusStep(1);
  expect(focus).toHaveBeenCalledTimes(focused);
});
