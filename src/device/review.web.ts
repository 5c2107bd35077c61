import { recordAction, phone } from './simulated/phone';

// A web app has no store page, unless the simulated phone is set to have one.
export const isReviewAvailable = async (): Promise<boolean> => phone.state.hasStoreReview;

export const requestReview = async (): Promise<void> => recordAction('asked for a review');
