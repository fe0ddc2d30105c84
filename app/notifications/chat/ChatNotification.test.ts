import { waitFor } from '@testing-library/react-native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { PushNotificationService } from 'app/notifications/push/PushNotificationService';
import { localNotifications } from 'app/platform/localNotifications';
import { pushToken } from 'app/platform/pushToken';
import { recorded } from 'app/platform/recorder';
import { storage } from 'app/platform/storage';
import { SessionActionCreators } from 'app/store/account/accountActionCreators';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { ChatNotification } from './ChatNotification';
import { chatPushToken } from './chatPushToken';

function arrive(conversation: string, senderId: string, message: object, data?: object) {
  const talkjs = JSON.stringify({
    conversation: { id: conversation },
    sender: { id: senderId, name: 'Helena' },
    message,
  });
  return ChatNotification.onNotification({ id: 'push', userInteraction: false, data: { talkjs, ...data } });
}

const lastShown = () => recorded('richNotifications').at(-1)?.args[0];
const onScreen = async () => (await localNotifications.listShown()).map(({ id }) => id);

beforeEach(async () => {
  await createAccountStore();
  await localNotifications.requestPermission();
});

test('new messages join the one notification of their conversation, until the person swipes it away', async () => {
  const attachment = { url: 'https://files.example/a.png' };
  await arrive('c1', '42', { attachment });
  expect(lastShown()).toMatchObject({
    title: 'Helena',
    body: 'Enviou uma mensagem para você',
    style: { picture: attachment.url },
  });

  await Promise.all([
    arrive('c1', '42', { text: 'Oi' }),
    arrive('c1', '42', { text: 'Tudo bem?' }, { title: 'Velmori' }),
  ]);
  expect(lastShown()).toMatchObject({
    title: 'Velmori',
    style: { messages: [{}, { text: 'Oi' }, { text: 'Tudo bem?' }] },
  });
  expect(await onScreen()).toEqual(['c1']);

  await localNotifications.dismiss('c1');
  await arrive('c1', '42', { text: 'Até logo' });
  expect(lastShown()).toMatchObject({ style: { messages: [{ text: 'Até logo' }] } });
});

test('opening a conversation takes away the notifications in which that professional wrote, and no others', async () => {
  await arrive('c1', '42', { text: 'Oi' });
  await arrive('group', '42', { text: 'Oi' });
  await arrive('group', '7', { text: 'Olá' });
  await arrive('c2', '7', { text: 'Olá' });
  await ChatNotification.cancelDisplayedNotificationsByProfessionalId('42');
  expect(await onScreen()).toEqual(['c2']);
});

test('a token is sent once, withdrawn when replaced, and sent again for the next user even if its withdrawal failed', async () => {
  jest.spyOn(LoggerService, 'error').mockImplementation();
  fakeIdentity.signIn();
  fakeHttp.on('POST', '/chat/user', { json: {} });
  for (const token of ['a', 'a', 'b']) await chatPushToken.register(token);
  fakeHttp.once('POST', '/chat/user', { status: 500 });
  await expect(chatPushToken.withdraw()).rejects.toThrow();
  await chatPushToken.register('b');

  expect(fakeHttp.requests('POST', '/chat/user').map(({ json }) => json)).toMatchObject([
    { tokenId: 'a', enabled: true },
    { tokenId: 'a', enabled: false },
    { tokenId: 'b', enabled: true },
    { tokenId: 'b', enabled: false },
    { tokenId: 'b', enabled: true },
  ]);
});

test('also with a full storage, each user gets chat pushes until they sign out', async () => {
  fakeIdentity.signIn();
  fakeHttp.on('POST', '/chat/user', { json: {} });
  const full = jest.spyOn(storage, 'set').mockRejectedValue(new Error('full'));
  for (const _user of ['ana', 'bia']) {
    await chatPushToken.register('a').catch(() => {});
    await chatPushToken.withdraw();
  }
  full.mockRestore();
  const sent = fakeHttp.requests('POST', '/chat/user').map(({ json }) => json);
  expect(sent).toMatchObject([true, false, true, false].map((enabled) => ({ tokenId: 'a', enabled })));
});

test('a sign-out ends the pushes to this phone', async () => {
  fakeIdentity.signIn();
  fakeHttp.on('POST', '/chat/user', { json: {} });
  ChatNotification.initialize();
  await chatPushToken.register('a');
  const tokenOfChatService = await pushToken.get();
  await PushNotificationService.logout();
  expect(fakeHttp.requests('POST', '/chat/user').at(-1)?.json).toMatchObject({ tokenId: 'a', enabled: false });
  await waitFor(async () => expect(await pushToken.get()).not.toBe(tokenOfChatService));
});

test('a token that an iPhone has only later is registered when it comes', async () => {
  jest.spyOn(LoggerService, 'error').mockImplementation();
  const get = jest.spyOn(pushToken, 'get').mockRejectedValue(new Error('No APNS token specified'));
  fakeHttp.on('POST', '/chat/user', { json: {} });
  ChatNotification.initialize();
  const { store } = await createAccountStore();
  fakeIdentity.signIn();
  store.dispatch(
    SessionActionCreators.restoreSuccess({ userId: 'ana', email: 'ana@exemplo.com.br', displayName: 'Ana' }),
  );
  store.dispatch(WelcomeActionCreator.welcomeReady());
  await waitFor(() => expect(LoggerService.error).toHaveBeenCalled());
  expect(fakeHttp.requests('POST', '/chat/user')).toEqual([]);

  await pushToken.discard();
  await waitFor(() => expect(fakeHttp.requests('POST', '/chat/user').at(-1)?.json).toMatchObject({ enabled: true }));
  get.mockRestore();
});
