import { fireEvent, screen } from '@testing-library/react-native';
import { dayjs } from 'app/utils/dates';
import { createContext, useContext } from 'react';
import { fakeHttp } from 'testing/fakeHttp';
import { OnlyScreen } from 'testing/OnlyScreen';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';
import { CardSlots } from './CardSlots';
import type { ICardProps } from './ICardProps';

const START = '2030-01-01T12:00:00.000Z';
const ShownId = createContext(0);

function Card() {
  const data = { id: useContext(ShownId), slug: 'slug', displayName: 'Helena' };
  return <CardSlots card={{ data, date: dayjs(START), searchPosition: 0, trackerParams: {} } as ICardProps} />;
}

const cardOf = (id: number) => (
  <ShownId value={id}>
    <OnlyScreen component={Card} />
  </ShownId>
);
const time = () => screen.queryByRole('button', { name: 'Escolher 09:00' });

afterEach(() => jest.useRealTimers());

test('a booking under way does not pass to the professional who gets the recycled card', async () => {
  jest.useFakeTimers();
  fakeHttp.on('GET', '/professionals/availabilitySlots', {
    json: { availabilitySlots: [{ start: START, end: START }] },
  });
  fakeHttp.hold('POST', '/appointments/');
  await renderWithApp(cardOf(1), { user: await signInForRequests() });
  fireEvent.press(await screen.findByRole('button', { name: 'Escolher 09:00' }));
  await settle(100);
  expect(time()).toBeNull();

  screen.rerender(cardOf(2));
  await settle(100);
  expect(time()).toBeOnTheScreen();
});
