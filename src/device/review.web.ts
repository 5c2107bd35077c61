import { recordAction, phone } from './simulated/phone';

// A web app has no store page to be rated on, unless the simulated phone says so.
export const isReviewAvailable = async (): Promise<boolean> => phone.state.hasStoreReview;

export const requestReview = async (): Promise<void> => recordAction('asked for a review');
