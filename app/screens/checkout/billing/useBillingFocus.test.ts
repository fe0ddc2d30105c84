import { renderHook } from '@testing-library/react-native';
import type { TextInput } from 'react-native';
import { defineInitialData } from './billingForm';
import { useBillingFocus } from './useBillingFocus';
import type { BillingData } from './useCheckoutBillingData';

test.each([
  ['nobody types yet', false, 1],
  ['the person types the number', true, 0],
])('a step that has arrived when %s', (_case, isTyping, focused) => {
  const billing = { billingData: defineInitialData() } as BillingData;
  const { inputProps, focusStep } = renderHook(() => useBillingFocus(billing, jest.fn())).result.current;
  const focus = jest.fn();
  inputProps('address.postalCode').ref({ focus, isFocused: () => false } as unknown as TextInput);
  inputProps('address.number').ref({ isFocused: () => isTyping } as TextInput);
  focusStep(1);
  expect(focus).toHaveBeenCalledTimes(focused);
});
