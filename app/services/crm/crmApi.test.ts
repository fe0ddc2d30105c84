import { Environment } from 'app/config/environment/Environment';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { fakeIdentity } from 'testing/fakeIdentity';
import { crmApi } from './crmApi';

test("the sync goes out with the user's ID token in place of the profile token", async () => {
  fakeIdentity.signIn({ token: 'id-token' });
  const post = jest.spyOn(VelmoriApiAdapter, 'post').mockResolvedValue({});
  await crmApi.dispatchCRMSync(['android'], { city: 'SP' });

  expect(post).toHaveBeenCalledWith({
    path: `${Environment.APP_URL_API}/profile/crmSync`,
    headers: { Authorization: 'Bearer id-token' },
    data: { tags: ['android'], parameters: { city: 'SP' } },
  });
});
