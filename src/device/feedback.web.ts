import type { Feedback, FeedbackService } from './types/feedback';

export type { Feedback };

/** Pages have a form of the service. */
export const sendFeedback = async (_service: FeedbackService, _feedback: Feedback): Promise<void> => {
  throw new Error('A page sends no feedback');
};
