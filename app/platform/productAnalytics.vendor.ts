import {
  getAnalytics,
  logEvent,
  logScreenView,
  resetAnalyticsData,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import type { ProductAnalytics } from './productAnalytics';

export const productAnalytics: ProductAnalytics = {
  logEvent: async (name, params) => logEvent(getAnalytics(), name, params),
  logScreenView: ({ screenClass, screenName }) =>
    logScreenView(getAnalytics(), { screen_class: screenClass, screen_name: screenName }),
  setUserId: (id) => setUserId(getAnalytics(), id),
  setUserProperties: (properties) => setUserProperties(getAnalytics(), properties),
  resetData: () => resetAnalyticsData(getAnalytics()),
};
