import { Platform, Share as ShareSheet } from 'react-native';
import type { Share } from './share';

export const share: Share = async ({ title, message = '', url = '' }, options) => {
  // Android ignores `url`, and iOS refuses an empty one.
  const content =
    Platform.OS === 'ios' && url
      ? { title, message, url }
      : { title, message: message.includes(url) ? message : `${message}\n${url}`.trim() };
  const { action } = await ShareSheet.share(content, options);
  return action === ShareSheet.sharedAction ? 'shared' : 'dismissed';
};
