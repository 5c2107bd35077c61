interface Order {
  /** As the traveller arranged it. */
  arranged: string[];
  /** What the list held when they began. */
  seen: string[];
  /** What the account holds by now. */
  newest: string[];
}

/** The whole list to save. What came from elsewhere meanwhile stays, at the end; what went elsewhere stays away. */
export const orderToSave = ({ arranged, seen, newest }: Order) => [
  ...arranged.filter(id => newest.includes(id)),
  ...newest.filter(id => !seen.includes(id) && !arranged.includes(id)),
];
