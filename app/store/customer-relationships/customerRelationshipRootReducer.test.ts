/*
 * Checks the reducer without a store, by running a list of actions over the initial state. The
 * rows give the bookmark ids in the order shown, newest first, and whether it still counts as the
 * first time.
 */
import type { CustomerRelationship } from 'app/services/customer/CustomerRelationship';
import type { UnknownAction } from 'redux';
import { CustomerRelationshipActionCreators as Relationships } from './CustomerRelationshipActionCreators';
import { customerRelationshipInitialState, customerRelationshipRootReducer } from './customerRelationshipRootReducer';

const bookmark = (id: number, fields?: Partial<CustomerRelationship>): CustomerRelationship => ({
  id,
  userId: 'ana',
  targetUserId: 7,
  nature: 'BOOKMARK',
  ...fields,
});
const add = (id: number, fields?: Partial<CustomerRelationship>) => Relationships.add(bookmark(id, fields));
/**
 * `reduce` also passes an index and the array, which the reducer ignores.
 */
const after = (actions: UnknownAction[]) =>
  actions.reduce(customerRelationshipRootReducer, customerRelationshipInitialState);

// The flag depends on the bookmarks held before an `add`: the first finds none and leaves it true,
// the second finds one and clears it. After a removal the list is empty again, so there the
// removal itself must have cleared it. Links are not counted.
test.each([
  ['the first bookmark is still the first time', [add(1)], [1], true],
  ['the second bookmark is not the first time', [add(1), add(2)], [2, 1], false],
  ['a bookmark after a removal is not the first time', [add(1), Relationships.remove(1), add(2)], [2], false],
  ['a link is no bookmark', [add(1, { nature: 'LINK' }), add(2)], [2], true],
  ['a bookmark added again moves to the front', [add(1), add(2), add(1)], [1, 2], false],
  [
    "a temporary bookmark takes the server's id",
    [add(-1, { isTemporary: true }), Relationships.override(-1, { id: 5 })],
    [5],
    true,
  ],
  [
    'a failure drops only temporary bookmarks',
    [add(1), add(-1, { isTemporary: true }), Relationships.failure(new Error(), 'down')],
    [1],
    false,
  ],
])('%s', (_case, actions, ids, isFirstTime) => {
  const state = after(actions);
  expect([state.data?.BOOKMARK?.map(({ id }) => id), state.isFirstTime]).toEqual([ids, isFirstTime]);
});

// Bookmark 2 and the whole list of links go, because the new lists are built from the loaded ones
// alone.
test('a load drops what the server no longer has, and keeps the names that the app filled in', () => {
  const loaded = Relationships.update({ BOOKMARK: [bookmark(1, { data: { slug: 'lia' } })] });
  const { data } = after([add(1, { data: { displayName: 'Lia' } }), add(2), add(3, { nature: 'LINK' }), loaded]);
  expect(data).toEqual({ BOOKMARK: [bookmark(1, { data: { displayName: 'Lia', slug: 'lia' } })] });
});
