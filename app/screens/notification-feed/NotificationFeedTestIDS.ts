export const NotificationFeedTestIDS = {
  List: 'NotificationFeedTestIDS-List',
  EmptyState: 'NotificationFeedTestIDS-EmptyState',
  FeedItem: 'NotificationFeedTestIDS-FeedItem',
  Badge: 'NotificationFeedTestIDS-Badge',
  CircleIcon: 'NotificationFeedTestIDS-CircleIcon',
  Image: 'NotificationFeedTestIDS-Image',
  Icon: 'NotificationFeedTestIDS-Icon',
  Description: 'NotificationFeedTestIDS-Description',
  Title: 'NotificationFeedTestIDS-Title',
  SentDate: 'NotificationFeedTestIDS-SentDate',
  LoadingMore: 'NotificationFeedTestIDS-LoadingMore',
} as const;
