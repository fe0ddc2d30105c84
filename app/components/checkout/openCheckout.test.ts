import { currentRoute } from 'app/navigation/currentRoute';
import { NavigationService } from 'app/navigation/NavigationService';
import { SOSRoutes } from 'app/navigation/routes/sos';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { aCart } from 'testing/aCart';
import { openCheckout } from './openCheckout';

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const titles = () => toasts.getAll().flatMap(({ isLeaving, title }) => (isLeaving ? [] : title));

test('a checkout that comes too late waits for the return, and a toast tells of it once urgent care has ended', () => {
  let comeBack = () => {};
  currentRoute.set(SOSRoutes.CallModal);
  openCheckout(
    (act) => {
      comeBack = act;
    },
    { cart: aCart() },
  );
  expect(titles()).toEqual([]);
  currentRoute.set(SOSRoutes.Home);
  expect(titles()).toEqual([]);
  currentRoute.set('home');
  expect(titles()).toEqual(['Sua sessão está reservada']);
  expect(navigate).not.toHaveBeenCalled();

  toasts.getAll()[0]?.action?.();
  comeBack();
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual([]);
});
