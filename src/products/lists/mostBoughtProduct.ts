import type { Purchase } from '@/shop/store';

/** The types of ticket that are offered again. */
const CANDIDATES = ['ML', 'M1D', 'M60'];

/**
 * The latest purchase of the most frequent ticket. If two are equally frequent, the one that was first bought later
 * wins.
 */
export const mostBoughtProduct = (purchases: readonly Purchase[]): Purchase | undefined => {
  const groups = new Map<string, { total: number; last: Purchase }>();
  for (const purchase of purchases) {
    const { id } = purchase.product;
    if (!CANDIDATES.includes(id)) continue;
    groups.set(id, { total: (groups.get(id)?.total ?? 0) + (purchase.amount ?? 1), last: purchase });
  }
  let most = { total: 0, last: undefined as Purchase | undefined };
  for (const group of groups.values()) if (group.total >= most.total) most = group;
  return most.last;
};
