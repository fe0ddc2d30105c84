import { fireEvent, render, screen } from '@testing-library/react-native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { urlOpener } from 'app/platform/urlOpener';
import { AppErrorBoundary } from './AppErrorBoundary';

function Broken(): never {
  throw new Error('50% & more');
}

test('a crash shows one id on screen, in the log and in the mail, without any provider', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const setTags = jest.spyOn(LoggerService, 'setTags');
  const open = jest.spyOn(urlOpener, 'open').mockResolvedValue();
  render(
    <AppErrorBoundary>
      <Broken />
    </AppErrorBoundary>,
  );

  const errorId = setTags.mock.lastCall?.[0].userErrorId;
  expect(screen.getByText(`Entre em contato com nosso atendimento, informando o id #${errorId}.`)).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Enviar detalhes'));
  const body = new URL(open.mock.lastCall?.[0] ?? '').searchParams.get('body');
  expect(body).toContain(`ErrorID: ${errorId}\nMensagem: 50% & more\nStack: `);

  fireEvent.press(screen.getByRole('button', { name: 'Ligar para o CVV: 188' }));
  expect(open).toHaveBeenLastCalledWith('tel:188');
});
