import { differenceInMinutes } from 'date-fns';
import type { TolviaActiveTicket, TolviaBoughtTicket } from '../sdk/records';
import { TRANSFER_MINUTES } from '../sdk/TolviaMapper';

type Times = Pick<TolviaActiveTicket, 'validFrom' | 'validUntil'>;

/** The rest of the hour, in whole minutes. */
export const timeOf = ({ validFrom, validUntil }: Times, now = new Date()) => {
  const total = Math.abs(differenceInMinutes(validUntil, validFrom)) || 1;
  const elapsed = Math.abs(differenceInMinutes(now, validFrom));
  return {
    progress: elapsed / total,
    minutesLeft: Math.max(0, total - elapsed),
    canTransfer: now.getTime() < Date.parse(validFrom) + TRANSFER_MINUTES * 60_000,
  };
};

/** Whether the hour of this bundle's last ride isn't over yet, or unknown: then no other ride can be started. */
export const isWithinHour = (
  { isInUse, contractSerialNumber }: Pick<TolviaBoughtTicket, 'isInUse' | 'contractSerialNumber'>,
  activeTickets: Pick<TolviaActiveTicket, 'id' | 'validFrom'>[] | undefined,
  now = new Date(),
) => {
  if (!activeTickets) return isInUse;
  const validFrom = activeTickets.find(({ id }) => id === contractSerialNumber)?.validFrom;
  return isInUse && Boolean(validFrom) && differenceInMinutes(now, validFrom!) < TRANSFER_MINUTES;
};
