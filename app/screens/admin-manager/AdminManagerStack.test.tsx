import { NavigationService } from 'app/navigation/NavigationService';
import { AdminManagerRoutes } from 'app/navigation/routes/admin-manager';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, perform, renderNavigation } from 'testing/renderNavigation';
import { signInForRequests } from 'testing/signInForRequests';

test('a link that names the list of drafts ends at the password', async () => {
  jest.useFakeTimers();
  quietLogger();
  await renderNavigation(await signInForRequests());

  await perform(() => NavigationService.navigateNested(AdminManagerRoutes.Main, AdminManagerRoutes.Dashboard));

  expect(currentRoute()).toMatchObject({ route: AdminManagerRoutes.Management });
  expect(fakeHttp.requests('GET', '/versions')).toEqual([]);
});
