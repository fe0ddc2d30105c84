import { fakeHttp } from 'testing/fakeHttp';
import { signInForRequests } from 'testing/signInForRequests';
import { DashboardService } from './DashboardService';

test.each(['null', '{}', ''])('a reply of "%s" is a failure, and is not cached as the home', async (text) => {
  await signInForRequests();
  const layout = { header: { widgets: [] } };
  fakeHttp.once('GET', '/dashboard', { text });
  fakeHttp.on('GET', '/dashboard', { json: layout });
  const load = () => DashboardService.getDashboard({}, { policy: 'cached', maxAge: 300 });

  await expect(load()).rejects.toThrow('another form');
  expect(await load()).toEqual({ data: layout });
});
