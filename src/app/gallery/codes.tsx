import { QR } from '@/shared/QR';
import { QRModal } from '@/shared/QRModal';
import { Opener } from './dialogs';
import type { Example } from '@/shared/Gallery';

const value = 'RV1.SPECIMEN.0000000000';

export const codes: Example[] = [
  {
    name: 'QR',
    states: {
      'of a ticket': <QR value={value} />,
      'fully used': <QR value={value} isExpired />,
      'on board, still': <QR value={value} isGreen disableFlash />,
      'Aztec, without its status': <QR value={value} qrType="AZTEC" hideBanner />,
    },
  },
  {
    name: 'QRModal',
    states: {
      closed: (
        <Opener
          of={(isOpen, close) => (
            <QRModal show={isOpen} onCancel={close} value={value} productName="Ticket" />
          )}
        />
      ),
    },
  },
];
