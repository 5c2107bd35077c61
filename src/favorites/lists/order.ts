interface Order {
  /** The ids in the traveller's new order. */
  arranged: string[];
  /** The ids when sorting began. */
  seen: string[];
  /** The account's current ids. */
  newest: string[];
}

/** The order to save. Favorites that were added elsewhere meanwhile are appended; removed ones are dropped. */
export const orderToSave = ({ arranged, seen, newest }: Order) => [
  ...arranged.filter(id => newest.includes(id)),
  ...newest.filter(id => !seen.includes(id) && !arranged.includes(id)),
];
