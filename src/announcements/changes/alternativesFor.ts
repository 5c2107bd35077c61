import type { ChangeStopEvent, Line, LineChangeForStop } from '@/backend/graphqlOperations';

const isFlex = ({ line }: LineChangeForStop) => !!line?.isFlex;
const isKelbo = ({ line }: LineChangeForStop) => (line as Line | undefined)?.lineType === 'KELBOLIJN';

/**
 * The alternatives after a change of a stop's lines: the booking of flexible transport, the route planner, or both.
 */
export const alternativesFor = ({
  addedLines,
  removedLines,
}: Pick<ChangeStopEvent, 'addedLines' | 'removedLines'>) => {
  const added = addedLines ?? [];
  const removed = removedLines ?? [];
  return {
    leadsToBooking: added.some(isFlex) || removed.some(change => isFlex(change) || isKelbo(change)),
    leadsToPlanner: [...added, ...removed].some(change => !isFlex(change) && !isKelbo(change)),
  };
};
