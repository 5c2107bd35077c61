import { Picture } from '@/shared/Picture';
import type { Example } from '@/shared/Gallery';

const wide = { width: '100%' } as const;
const square = { width: 128, height: 128 };
const band = { ...wide, height: 174, backgroundColor: '#fff8de' };

export const drawings: Example[] = [
  {
    name: 'Picture',
    states: {
      welcome: <Picture name="welcome" style={{ ...wide, height: 320 }} />,
      update: <Picture name="update" style={{ ...wide, height: 400 }} />,
      builders: <Picture name="builders" style={{ ...wide, height: 184 }} />,
      location: <Picture name="location" style={{ ...wide, height: 195 }} />,
      notifications: <Picture name="notifications" style={{ ...wide, height: 195 }} />,
      happyBus: <Picture name="happyBus" style={square} />,
      sleepingBus: <Picture name="sleepingBus" style={square} />,
      puzzledBus: <Picture name="puzzledBus" style={square} />,
      scanCard: <Picture name="scanCard" style={square} />,
      searchCard: <Picture name="searchCard" style={square} />,
      voucher: <Picture name="voucher" style={square} />,
      login: <Picture name="login" style={band} />,
      ticketHistory: <Picture name="ticketHistory" style={band} />,
      paymentMethods: <Picture name="paymentMethods" style={{ ...band, height: 214 }} />,
      done: <Picture name="done" style={square} />,
      townHall: <Picture name="townHall" style={square} />,
    },
  },
];
