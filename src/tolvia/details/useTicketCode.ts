import { useIsPast } from '@/shared/useIsPast';
import type { TolviaActiveTicket } from '../sdk/records';
import { UNKNOWN_CODE } from '../sdk/TolviaMapper';
import { useQuvaBarcode } from './useQuvaBarcode';

/**
 * In milliseconds. Afterwards a code that hasn't arrived counts as missing; it is still shown if it arrives later.
 */
const TIMEOUT = 15_000;

export interface TicketCode {
  type: string;
  value?: string;
  isMissing: boolean;
}

/** One operator's gates need a code that changes continuously; all others use the ticket's fixed code. */
export const useTicketCode = ({ id, activatedForPto, code }: TolviaActiveTicket): TicketCode => {
  const isLive = activatedForPto === 'QUVA';
  const barcode = useQuvaBarcode(isLive ? id : undefined);
  const isLate = useIsPast(TIMEOUT);
  if (isLive) return { type: 'AZTEC', value: barcode || undefined, isMissing: !barcode && isLate };
  const value = code?.data && code.data !== UNKNOWN_CODE ? code.data : undefined;
  return { type: code?.scanType ?? 'QRCODE', value, isMissing: !value };
};
