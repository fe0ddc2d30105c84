import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import type { UnknownAction } from 'redux';
import { NotificationFeedActionCreators as Feed } from './NotificationFeedActionCreators';
import { initialFeedState, notificationFeedRootReducer } from './notificationFeedRootReducer';

const notification = (id: number, day: number, description = 'Olá'): NotificationFeedItem => ({
  id,
  description,
  createdAt: `2030-01-0${day}T10:00:00Z`,
  seen: false,
  interacted: false,
});

const page = (...data: NotificationFeedItem[]) => Feed.success({ data, total: data.length, pageSize: 8, offset: 0 });

const after = (actions: UnknownAction[]) => actions.reduce(notificationFeedRootReducer, initialFeedState);

test.each([
  ['an empty first page is an empty list', [page()], []],
  [
    'pages are sorted together, newest first',
    [page(notification(1, 2)), page(notification(2, 1), notification(3, 3))],
    [3, 1, 2],
  ],
  ['notifications of the same moment keep their order', [page(notification(2, 1)), page(notification(1, 1))], [2, 1]],
  [
    'a first page that is newer than the whole list replaces it, since others may have come in between',
    [page(notification(2, 2), notification(1, 1)), page(notification(6, 6), notification(5, 5))],
    [6, 5],
  ],
  [
    'a deleted notification does not come back',
    [page(notification(1, 1)), Feed.remove(1), page(notification(1, 1))],
    [],
  ],
])('%s', (_case, actions, ids) => {
  expect(after(actions).notifications?.map(({ id }) => id)).toEqual(ids);
});

test('a notification that comes again keeps its content and counts as seen', () => {
  const first = notification(1, 1);
  expect(after([page(first), page(notification(1, 1, 'Outro texto'))]).notifications).toEqual([
    { ...first, seen: true },
  ]);
  expect(first.seen).toBe(false);
});

test('a notification that is opened twice is noted once', () => {
  const state = after([page(notification(1, 1)), Feed.interacted(1), Feed.interacted(1)]);
  expect(state).toMatchObject({ interacted: [1], notifications: [{ interacted: true }] });
});

test('a failure ends the waiting and keeps the list and the count; the next request clears it', () => {
  const failed = [
    page(notification(1, 1)),
    Feed.countSuccess(3),
    Feed.start(),
    Feed.startLoadMore(),
    Feed.failure(undefined),
  ];
  expect(after(failed)).toMatchObject({
    refreshing: false,
    isFetchMore: false,
    error: expect.any(Error),
    notifications: [{ id: 1 }],
    unseenCount: 3,
  });
  expect(after([...failed, Feed.countStart()])).toMatchObject({ refreshing: true, error: undefined });
});
