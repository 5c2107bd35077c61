/** In a browser the service shows its own form. */
export const FeedbackForm = () => null;
