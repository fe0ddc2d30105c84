import { dayjs } from 'app/utils/dates';
import { AvailabilitiesActionCreators } from './AvailabilitiesActionCreators';
import { ProfessionalActionCreators } from './ProfessionalActionCreators';
import { professionalRootReducer as reduce } from './professionalRootReducer';
import { RatingsActionCreators } from './RatingsActionCreators';

const professional = (id: number) => ({ id, slug: `lia-${id}`, displayName: 'Lia' });
const slot = { start: dayjs('2030-01-01T10:00'), end: dayjs('2030-01-01T11:00') };
const rating = { comment: 'Ótima', value: 5 };
const ratings = {
  ratings: [rating],
  total: 1,
  buttonCta: 'Avaliar',
  canSaveOrUpdate: true,
  actualClientRating: rating,
};

const open = [AvailabilitiesActionCreators.success([slot], slot), RatingsActionCreators.success(0, ratings)].reduce(
  reduce,
  reduce(undefined, ProfessionalActionCreators.success(professional(1))),
);

test.each([
  ['the same professional keeps', 1, [[slot], slot, [rating]]],
  ['another professional empties', 2, [undefined, undefined, undefined]],
])('loading %s the times and ratings', (_case, id, expected) => {
  const { data, availabilitySlots, ratings } = reduce(
    open,
    ProfessionalActionCreators.success(professional(id)),
  ).resource;
  expect(data?.id).toBe(id);
  expect([availabilitySlots.data, availabilitySlots.nextSlot, ratings.data]).toEqual(expected);
});

test('a failed reload keeps the professional', () => {
  expect(reduce(open, ProfessionalActionCreators.failure('down')).resource).toMatchObject({
    data: { id: 1 },
    error: 'down',
  });
});

test('a reply without a next free time deletes the one from an earlier reply', () => {
  expect(reduce(open, AvailabilitiesActionCreators.success([])).resource.availabilitySlots.nextSlot).toBeUndefined();
});
