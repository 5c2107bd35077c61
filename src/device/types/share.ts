export type Shareable = { message: string; title?: string };

export type ShareAnswer = 'shared' | 'dismissed';
