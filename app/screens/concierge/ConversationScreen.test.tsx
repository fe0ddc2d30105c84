import { act, fireEvent, screen } from '@testing-library/react-native';
import { TYPING_PAUSE_MS } from 'app/components/bot/LoadingBalloon';
import { NavigationService } from 'app/navigation/NavigationService';
import { CONCIERGE_MODULE, CONCIERGE_ROOT } from 'app/navigation/routes/concierge';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, renderNavigation } from 'testing/renderNavigation';
import { settle } from 'testing/settle';
import { signInForRequests } from 'testing/signInForRequests';
import { spokenTexts } from 'testing/spokenTexts';

const LOG = /context-flow\/main$/;
const GREETING = { id: 1, nodeId: 1, createdAt: '2030-03-05T15:00:00Z', content: [{ text: 'Olá' }] };
const fetches = () => fakeHttp.requests('POST', LOG).map(({ json }) => json);

async function move(navigate: () => unknown) {
  await act(async () => void navigate());
  await settle(100);
}

async function open(params?: { flowId: string }) {
  await move(() => NavigationService.navigateNested(CONCIERGE_ROOT, CONCIERGE_MODULE, params));
}

beforeEach(() => {
  jest.useFakeTimers();
  quietLogger();
});

describe('a visitor', () => {
  test.each([
    ['who stays is asked to sign in', false, 'AUTH_GATE_STACK'],
    ['who has left is not', true, 'mainNav'],
  ])('whom the bot knows and %s', async (_case, leaves, root) => {
    fakeHttp.on('POST', LOG, { json: { messages: [{ ...GREETING, userInput: { options: [{ text: 'Sim' }] } }] } });
    const answer = fakeHttp.hold('POST', '/main/reply');
    await createAccountStore();
    await renderNavigation();
    await move(() => NavigationService.replaceNested('mainNav', 'DASHBOARD_HOME'));
    await open();
    await move(() => fireEvent.press(screen.getByRole('button', { name: 'Sim' })));
    if (leaves) await move(NavigationService.goBack);
    await move(() => answer({ json: { messages: [], variables: { session: { email: 'ana@exemplo.com.br' } } } }));
    expect(currentRoute().root).toBe(root);
  });
});

describe('a visitor who gives the bot their password', () => {
  const PASSWORD = { ...GREETING, userInput: { text: { type: 'password' } } };
  const REPLY = { json: { messages: [], variables: { session: { email: 'ana@exemplo.com.br' } } } };

  test.each([
    ['and stays is signed in', '', 'ana'],
    ['and leaves before the bot has answered is not', 'reply', undefined],
    ['and leaves before the sign-in is complete is not', 'signIn', undefined],
  ])('%s', async (_case, leavesBefore, userId) => {
    fakeIdentity.addAccount();
    fakeHttp.on('POST', LOG, { json: { messages: [PASSWORD] } });
    await createAccountStore();
    const answers = { reply: fakeHttp.hold('POST', '/main/reply'), signIn: fakeHttp.hold('GET', '/main/profile') };
    const { store } = await renderNavigation();
    await move(() => NavigationService.replaceNested('mainNav', 'DASHBOARD_HOME'));
    await open();
    await move(() => fireEvent.changeText(screen.getByLabelText('Sua resposta'), 'Velmori#2026'));
    await move(() => fireEvent.press(screen.getByRole('button', { name: 'Enviar resposta' })));
    if (leavesBefore === 'reply') await move(NavigationService.goBack);
    await move(() => answers.reply(REPLY));
    if (leavesBefore === 'signIn') await move(NavigationService.goBack);
    await move(() => answers.signIn({ json: { id: 1 } }));
    expect(store.getState().account.session.data?.userId).toBe(userId);
  });
});

describe('a user', () => {
  beforeEach(async () => {
    await renderNavigation(await signInForRequests());
  });

  test('after a message that asks nothing, the next one is fetched once, after a pause', async () => {
    fakeHttp.on('POST', LOG, { json: { messages: [GREETING] } });
    await open();
    expect(fetches()).toHaveLength(1);

    await settle(2000);
    await settle(10_000);
    expect(fetches()).toHaveLength(2);
  });

  test('a phone reads out what the bot answers, in its order', async () => {
    const question = { ...GREETING, userInput: { options: [{ text: 'Sim' }] } };
    const replies = [
      { id: 2, nodeId: 2, createdAt: '2030-03-05T15:01:00Z', content: [{ text: 'Que bom' }] },
      { id: 3, nodeId: 3, createdAt: '2030-03-05T15:01:01Z', content: [{ text: 'Como você está?' }] },
    ];
    fakeHttp.on('POST', LOG, { json: { messages: [question] } });
    fakeHttp.on('POST', '/main/reply', { json: { messages: replies } });
    await open();
    jest.clearAllMocks();
    await move(() => fireEvent.press(screen.getByRole('button', { name: 'Sim' })));
    await settle(TYPING_PAUSE_MS);
    expect(spokenTexts()).toEqual(['Que bom\nComo você está?']);
  });

  test('each opening of a link starts its flow once, in place of the plain fetch', async () => {
    fakeHttp.on('POST', LOG, { json: { messages: [] } });
    await open({ flowId: '7' });
    await open({ flowId: '7' });
    expect(fetches()).toMatchObject([{ variables: { nextFlowId: 7 } }, { variables: { nextFlowId: 7 } }]);
  });

  test('a typed answer that did not get through is back in its field', async () => {
    const question = { ...GREETING, userInput: { text: { type: 'text' } } };
    fakeHttp.on('POST', LOG, { json: { messages: [question] } });
    const answer = fakeHttp.hold('POST', '/main/reply');
    await open();
    const field = () => screen.getByLabelText('Sua resposta');
    await move(() => fireEvent.changeText(field(), 'Não estou bem'));
    await move(() => fireEvent.press(screen.getByRole('button', { name: 'Enviar resposta' })));
    expect(screen.queryByLabelText('Sua resposta')).toBeNull();
    await move(() => answer({ status: 500 }));
    expect(field().props.value).toBe('Não estou bem');
  });

  test('an e-mail address is sent without the space that a keyboard puts after it', async () => {
    const question = { ...GREETING, userInput: { text: { type: 'email' } } };
    fakeHttp.on('POST', LOG, { json: { messages: [question] } });
    await open();
    await move(() => fireEvent.changeText(screen.getByLabelText('Sua resposta'), 'Ana@exemplo.com.br '));
    await move(() => fireEvent.press(screen.getByRole('button', { name: 'Enviar resposta' })));
    expect(JSON.stringify(fakeHttp.requests('POST', '/main/reply')[0]?.json)).toContain('"ana@exemplo.com.br"');
  });
});
