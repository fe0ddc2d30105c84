import { NavigationService } from 'app/navigation/NavigationService';
import { CheckoutRoutes } from 'app/navigation/routes/checkout';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import { HeldTimeActionCreators } from 'app/store/appointments/HeldTimeActionCreators';
import { HOLD_MS } from 'app/store/appointments/holdTime';
import { createAppStore } from 'app/store/createAppStore';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { aCart } from 'testing/aCart';
import { openCheckout } from './openCheckout';

const { store } = createAppStore();
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
beforeEach(() => {
  jest.useFakeTimers();
  navigate.mockClear();
});
const titles = () => toasts.getInSight().flatMap(({ isLeaving, title }) => (isLeaving ? [] : title));

test('a checkout ready after the person left opens at their return; a toast offers it after urgent care', () => {
  let comeBack = () => {};
  toasts.holdBack(true);
  openCheckout(
    (act) => {
      comeBack = act;
    },
    { cart: aCart() },
  );
  expect(titles()).toEqual([]);
  toasts.holdBack(false);
  expect(titles()).toEqual(['Sua sessão está reservada']);
  expect(navigate).not.toHaveBeenCalled();

  toasts.getInSight()[0]?.action?.();
  comeBack();
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual([]);
});

test.each([
  ['its time was given back meanwhile', () => store.dispatch(HeldTimeActionCreators.ended(7)), 0],
  ['its time has run out meanwhile', () => jest.advanceTimersByTime(HOLD_MS), 0],
  ['something else was chosen meanwhile', () => openCheckout((act) => act(), { cart: aCart({ id: 'newer' }) }), 1],
])("a checkout that waits for the person's return does not open when %s", (_case, change, openings) => {
  store.dispatch(
    HeldTimeActionCreators.held({ id: 7, professionalId: 3, start: '', hasNoShowPrice: false, takenAt: Date.now() }),
  );
  let comeBack = () => {};
  openCheckout(
    (act) => {
      comeBack = act;
    },
    { cart: aCart() },
  );
  expect(titles()).toHaveLength(1);
  toasts.holdBack(true);
  change();
  toasts.holdBack(false);
  expect(titles()).toEqual([]);
  comeBack();
  expect(navigate).toHaveBeenCalledTimes(openings);
  expect(jest.getTimerCount()).toBe(0);
});

test('a person who returns to an order finds the step they had reached, also when a paid order lies beneath', () => {
  const { Main, Success } = CheckoutRoutes;
  const orders = [
    { name: Main, params: { screen: Success } },
    { name: Main, params: { cart: aCart() } },
  ];
  const root = { routes: [{ name: MAIN_SCREEN, state: { stale: false, routes: orders } }] };
  jest.spyOn(NavigationService, 'navigator', 'get').mockReturnValue({ getRootState: () => root } as never);
  openCheckout((act) => act(), { cart: aCart() });
  expect(navigate).toHaveBeenCalledWith(Main, { cart: expect.objectContaining({ id: 'cart-1' }) });
});
