import { useIsPast } from '@/shared/useIsPast';
import type { TolviaActiveTicket } from '../sdk/records';
import { UNKNOWN_CODE } from '../sdk/TolviaMapper';
import { useQuvaBarcode } from './useQuvaBarcode';

/** After that, a code that is still on its way counts as missing. It shows all the same when it comes. */
const TIMEOUT = 15_000;

export interface TicketCode {
  type: string;
  value?: string;
  isMissing: boolean;
}

/** The gates want a code that changes all the time; the others take the one that came with the ticket. */
export const useTicketCode = ({ id, activatedForPto, code }: TolviaActiveTicket): TicketCode => {
  const isLive = activatedForPto === 'QUVA';
  const barcode = useQuvaBarcode(isLive ? id : undefined);
  const isLate = useIsPast(TIMEOUT);
  if (isLive) return { type: 'AZTEC', value: barcode || undefined, isMissing: !barcode && isLate };
  const value = code?.data && code.data !== UNKNOWN_CODE ? code.data : undefined;
  return { type: code?.scanType ?? 'QRCODE', value, isMissing: !value };
};
