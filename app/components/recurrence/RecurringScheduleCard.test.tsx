import { fireEvent, screen } from '@testing-library/react-native';
import { formatDate } from 'app/utils/dates';
import { useState } from 'react';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { tracked } from 'testing/tracked';
import { RecurringScheduleCard } from './RecurringScheduleCard';

const session = {
  id: 7,
  professional: { id: 1, name: 'HELENA DE MARTINS' },
  date: formatDate('2030-03-12T15:00:00-03:00', 'LLLL'),
};

/** As in the rating sheet, which closes when the offer is taken. */
function LeavingOffer() {
  const [isShown, setIsShown] = useState(true);
  return isShown && <RecurringScheduleCard appointmentData={session} onPrimaryButtonPress={() => setIsShown(false)} />;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the confirmation opens although the card has gone, and says what was chosen', async () => {
  jest.useFakeTimers();
  await renderWithApp(<LeavingOffer />);
  expect(screen.getByText('Terça-feira às 15:00')).toBeTruthy();
  press('Frequência das sessões: Semanal');
  fireEvent.press(screen.getByRole('radio', { name: 'Mensal' }));
  press('Continuar');
  expect(screen.queryByTestId('RecurringScheduleCard')).toBeNull();

  const sentence = 'Uma vez por mês, terça-feira às 15:00, com Helena';
  await settle(1000);
  expect(screen.getByText(sentence)).toBeTruthy();
  press('Voltar');
  await settle(1000);
  expect(tracked('at_payment_checkout_alert')).toMatchObject(
    ['select', 'open', 'cancel', 'close'].map((interaction) => ({ interaction })),
  );
});
