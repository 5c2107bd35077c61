interface Known {
  isLoggedIn: boolean;
  /** A request is running for the first time. */
  isFirstLoad: boolean;
  isEmailVerified: boolean;
  /** Undefined until the list is loaded. */
  cardCount?: number;
  hasFailed: boolean;
}

export type TabStage = 'signedOut' | 'loading' | 'unverified' | 'empty' | 'cards' | 'failed' | 'nothing';

/** What to show on the tab. Known cards stay visible when a refresh fails. */
export const tabStage = ({
  isLoggedIn,
  isFirstLoad,
  isEmailVerified,
  cardCount,
  hasFailed,
}: Known): TabStage => {
  if (!isLoggedIn) return 'signedOut';
  if (isFirstLoad) return 'loading';
  if (!isEmailVerified) return 'unverified';
  if (cardCount !== undefined) return cardCount ? 'cards' : 'empty';
  return hasFailed ? 'failed' : 'nothing';
};
