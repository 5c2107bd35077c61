/** In a browser the service's own form is used. */
export const FeedbackForm = () => null;
