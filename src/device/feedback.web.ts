import type { Feedback, FeedbackService } from './types/feedback';

export type { Feedback };

/** In a browser the service's own form is used. */
export const sendFeedback = async (_service: FeedbackService, _feedback: Feedback): Promise<void> => {
  throw new Error('A page sends no feedback');
};
