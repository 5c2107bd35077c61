interface Known {
  isLoggedIn: boolean;
  /** Something is being asked for the first time. */
  isFirstLoad: boolean;
  isEmailVerified: boolean;
  /** Nothing while the list is unknown. */
  cardCount?: number;
  hasFailed: boolean;
}

export type TabStage = 'signedOut' | 'loading' | 'unverified' | 'empty' | 'cards' | 'failed' | 'nothing';

/** Which of its faces the tab shows. Cards that are known stay, also when they can't be renewed. */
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
