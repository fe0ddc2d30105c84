import { fakeHttp } from 'testing/fakeHttp';
import { remoteConfigClient } from './remoteConfigClient';

const values = () =>
  Object.entries(remoteConfigClient.getAll()).map(([key, value]) => [key, value.source, value.asText()]);

test('fetched values replace defaults, and outlast a failed fetch', async () => {
  await remoteConfigClient.setDefaults({ LIMIT: 1, COLOURS: ['roxo'] });
  fakeHttp.once('GET', '/remote-config', { json: { LIMIT: '2' } });
  await remoteConfigClient.fetchAndActivate();
  await expect(remoteConfigClient.fetchAndActivate()).rejects.toThrow('status 0');

  expect(values()).toEqual([
    ['LIMIT', 'remote', '2'],
    ['COLOURS', 'default', '["roxo"]'],
  ]);
});
