export type BrowserOptions = { showInRecents?: boolean };

export type LoginAnswer = { type: 'success'; url: string } | { type: 'cancel' };
