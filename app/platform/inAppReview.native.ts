import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { InAppReview } from './inAppReview';

export const inAppReview: InAppReview = { isAvailable: isAvailableAsync, request: requestReview };
