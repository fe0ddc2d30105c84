import { act } from '@testing-library/react-native';
import { CustomerService } from 'app/services/customer/CustomerService';
import { OnlyScreen } from 'testing/OnlyScreen';
import { quietLogger } from 'testing/quietLogger';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { type SOSDovrinModel, useSOSDovrin } from './useSOSDovrin';

let model: SOSDovrinModel;

function Phone() {
  model = useSOSDovrin(() => {});
  return null;
}

test('a request that hangs can be made again, and its late answer counts for more than the refusal of the second', async () => {
  jest.useFakeTimers();
  quietLogger();
  jest.spyOn(CustomerService, 'getCustomerInfoFromIncident').mockResolvedValue({ phoneNumber: '+5511987650001' });
  const answers: ((answer: { registered: boolean }) => void)[] = [];
  jest
    .spyOn(CustomerService, 'sendSOSRequest')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)));
  await renderWithApp(<OnlyScreen component={Phone} />);
  await settle(500);

  for (const _press of [1, 2]) {
    act(() => void model.handleButtonPress());
    expect(model.loading).toBe(true);
    await settle(10_000);
    expect(model).toMatchObject({ loading: false, error: true });
  }
  for (const registered of [true, false]) answers.shift()?.({ registered });
  await settle(0);
  expect(model).toMatchObject({ error: false, stage: 'success' });
});
