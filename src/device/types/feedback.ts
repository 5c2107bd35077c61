export interface Feedback {
  kind: 'bug' | 'feedback';
  message: string;
  from?: { email: string; name: string };
  /** What the app knows of itself and of the traveller. */
  attributes: Record<string, string>;
}

export interface FeedbackService {
  dsn: string;
  release: string;
  environment: string;
}
