import { NavigationService } from 'app/navigation/NavigationService';
import { AdminManagerRoutes } from 'app/navigation/routes/admin-manager';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { currentRoute, perform, renderNavigation } from 'testing/renderNavigation';
import { signInForRequests } from 'testing/signInForRequests';

test('a link to the list of drafts leads to the password check', async () => {
  jest.useFakeTimers();
  quietLogger();
  await renderNavigation(await signInForRequests());

  await perform(() => NavigationService.navigateNested(AdminManagerRoutes.Main, AdminManagerRoutes.Dashboard));

  expect(currentRoute()).toMatchObject({ route: AdminManagerRoutes.Management });
  expect(fakeHttp.requests('GET', '/versions')).toEqual([]);
});
