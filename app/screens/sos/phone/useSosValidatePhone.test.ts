import { act, renderHook } from '@testing-library/react-native';
import { CustomerService } from 'app/services/customer/CustomerService';
import { settle } from 'testing/settle';
import { useSosValidatePhone } from './useSosValidatePhone';

test.each([
  ["the call centre's number to a person who waits", undefined, '188'],
  ['nothing new to a person who has begun to type', '11987', undefined],
])('a lookup that hangs keeps nobody waiting; its late answer brings %s', async (_case, typed, dialled) => {
  jest.useFakeTimers();
  let answer = (_info: object) => {};
  jest.spyOn(CustomerService, 'getCustomerInfoFromIncident').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve as typeof answer;
    }),
  );
  const { result } = renderHook(() => useSosValidatePhone(() => {}));
  expect(result.current.isFetchingInfo).toBe(true);

  await settle(5000);
  expect(result.current.isFetchingInfo).toBe(false);
  if (typed) act(() => result.current.onChangePhoneNumber(typed));
  answer({ sosCallCenter: { phoneNumber: '188' } });
  await settle(0);
  expect(result.current.sosCallCenterPhone).toBe(dialled);
});
