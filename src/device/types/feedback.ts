export interface Feedback {
  kind: 'bug' | 'feedback';
  message: string;
  from?: { email: string; name: string };
  /** Facts about the app and the user. */
  attributes: Record<string, string>;
}

export interface FeedbackService {
  dsn: string;
  release: string;
  environment: string;
}
