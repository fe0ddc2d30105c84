import { screen } from '@testing-library/react-native';
import { DeepLinkService } from 'app/navigation/deep-links/DeepLinkService';
import { perform, renderNavigation } from 'testing/renderNavigation';
import { signInForRequests } from 'testing/signInForRequests';

beforeEach(() => jest.useFakeTimers());

test('a link to a page that names no address says that it cannot be opened', async () => {
  await renderNavigation(await signInForRequests());
  await perform(() => DeepLinkService.openDeepLink('velmori://webview?title=Novidades'));
  expect(screen.getByText('Este endereço não pode ser aberto no app.')).toBeOnTheScreen();
});
