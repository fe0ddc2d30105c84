import { fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from 'app/navigation/NavigationService';
import { incomingLinks } from 'app/platform/incomingLinks';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { currentRoute, perform, press, renderNavigation } from 'testing/renderNavigation';
import { signInForRequests } from 'testing/signInForRequests';

const INVITATION = 'https://www.exemplo.com.br/auth/signup/company/EMPRESA10/42';
const CODES = { signUpCode: 'EMPRESA10', validationCode: '42' };

const sentCodes = () => fakeHttp.requests('POST', '/subscriptions/corporate').map(({ json }) => json);

beforeEach(() => jest.useFakeTimers());

async function signIn() {
  await press('Já tenho conta');
  fireEvent.changeText(screen.getByLabelText('E-mail'), 'ana@exemplo.com.br');
  fireEvent.changeText(screen.getByLabelText('Senha'), 'Velmori#2026');
  await perform(() => fireEvent(screen.getByLabelText('Senha'), 'submitEditing'));
}

test("a company's invitation reaches somebody with an account, even at their second try to sign in", async () => {
  await createAccountStore();
  fakeIdentity.addAccount();
  await renderNavigation();
  await perform(() => incomingLinks.deliver(INVITATION));
  await perform(NavigationService.goBack);

  const answerProfile = fakeHttp.hold('GET', '/main/profile');
  await signIn();
  await perform(NavigationService.goBack);
  await perform(() => answerProfile({ json: { id: 1 } }));
  await signIn();
  expect(sentCodes()).toEqual([CODES]);
});

test("a link, which anybody can send, doesn't change the plans of somebody who is signed in", async () => {
  await renderNavigation(await signInForRequests());
  await perform(() => incomingLinks.deliver(INVITATION));
  expect(sentCodes()).toEqual([]);
  expect(currentRoute().route).toBe('DASHBOARD_HOME');
});
