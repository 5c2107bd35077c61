import * as StoreReview from 'expo-store-review';

export const isReviewAvailable = (): Promise<boolean> => StoreReview.hasAction().catch(() => false);

export const requestReview = (): Promise<void> => StoreReview.requestReview();
