import { calcNumFilters } from './calcNumFilters';
import { FilterFactory } from './FilterFactory';
import { getProfessionalPrice } from './getProfessionalPrice';
import { initialFilter } from './initialFilter';
import { toProfessionalsFilter } from './toProfessionalsFilter';

const LISTED = { priceOneHour: 150, priceHalfHour: 100, acceptsHalfHour: true };

test.each([
  ['no plan', undefined, {}, [150, undefined, 50]],
  ['a short plan below the list price', { duration: 30, price: 80 }, {}, [100, 80, 30]],
  ['a short plan above it', { duration: 49, price: 120 }, {}, [120, undefined, 30]],
  ['a plan at the list price', { duration: 30, price: 100 }, {}, [100, undefined, 30]],
  ['a free plan of 50 minutes', { duration: 50, price: 0 }, {}, [150, 0, 50]],
  ['a short plan, full sessions only', { duration: 30, price: 120 }, { acceptsHalfHour: false }, [150, 120, 50]],
  ['a plan without length or price', { duration: 0 }, {}, [150, undefined, 50]],
  ['no list price', { price: 80 }, { priceOneHour: undefined }, [undefined, undefined, 50]],
])('the price with %s', (_case, userSubscription, differences, expected) => {
  const price = getProfessionalPrice({ ...LISTED, ...differences, userSubscription });
  expect([price.priceToShow, price.mutedValue, price.duration]).toEqual(expected);
  expect(price.mutedPrice).toBe(expected[1] !== undefined);
});

test('each field that narrows the search counts once', () => {
  const unsent = new FilterFactory().toggleRating(5).priceValues([1, 2]).addRequired('GENDER');
  expect(calcNumFilters({ ...unsent.build(), subscriptionId: null })).toBe(0);
  const chosen = unsent.setLanguages(['pt', 'en']).toggleGender('FluidGender').setShowAvailability({ Today: true });
  expect(calcNumFilters({ ...chosen.build(), subscriptionId: '7' })).toBe(4);
});

test('removing a complaint that was added twice removes both, and no filter changes the defaults', () => {
  const built = new FilterFactory().addComplaint(7).addComplaint(8).addComplaint(7).removeComplaint(7).build();
  built.typeTags.push('changed');
  expect(built.typeComplaints).toEqual([8]);
  expect(initialFilter.typeTags).toEqual([]);
});

test('a stored filter field of the wrong type gets its default, and the others stay', () => {
  const filter = toProfessionalsFilter({ typeTags: 5, genders: 'F', typeAges: ['over-50'], subscriptionId: {} });
  expect(filter).toEqual({ ...initialFilter, typeAges: ['over-50'] });
});
