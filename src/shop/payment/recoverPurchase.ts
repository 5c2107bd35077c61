import { wait } from '@/utils/wait';
import { listBoughtTickets } from '../listBoughtTickets';

interface Listed {
  id: string;
  productInfo?: { id: string } | null;
}

/** The lists lag a few seconds behind: tickets that have not shown by then were not paid for. */
const LOOK_AGAIN_AFTER = [0, 5000, 6000];

interface Expected {
  /** Absent where it isn't known what comes. */
  productId?: string;
  /** New ones of this kind; those of an earlier purchase that were still to come count as well. */
  count: number;
}

export const haveArrived = (
  before: readonly Listed[],
  now: readonly Listed[],
  { productId, count }: Expected,
) =>
  now.filter(
    ({ id, productInfo }) =>
      (!productId || productInfo?.id === productId) && !before.some(one => one.id === id),
  ).length >= count;

/**
 * Notes what is listed before somebody asks for tickets. The function that it gives tells, after a lost answer, whether
 * they have come all the same; nothing when the lists can't be read.
 */
export const watchForTickets = ({ productId, count }: Expected, awaitedInAll = 0) => {
  const asking = listBoughtTickets();
  return async (): Promise<boolean | undefined> => {
    const before = await asking;
    if (!before) return undefined;
    const stillToCome = Math.max(0, awaitedInAll - before.length);
    let now: readonly Listed[] | undefined;
    for (const pause of LOOK_AGAIN_AFTER) {
      await wait(pause);
      now = await listBoughtTickets();
      if (now && haveArrived(before, now, { productId, count: count + stillToCome })) return true;
    }
    return now && false;
  };
};
