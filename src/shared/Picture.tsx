import { Suspense, type ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';
import { lazyWithRetry } from './lazyWithRetry';

/** Each file of pictures is loaded when one of them is first shown. */
const from = <Names extends string>(load: () => Promise<Record<Names, ComponentType>>, name: Names) =>
  lazyWithRetry(async () => (await load())[name]);

const heads = () => import('./pictures/heads');
const rounds = () => import('./pictures/rounds');
const bands = () => import('./pictures/bands');
const shop = () => import('./pictures/shop');

const pictures = {
  welcome: from(() => import('./pictures/Welcome'), 'Welcome'),
  update: from(() => import('./pictures/Update'), 'Update'),
  // 375 × 184.
  builders: from(() => import('./pictures/Builders'), 'Builders'),
  // For the top of a dialog, 195 high.
  location: from(heads, 'Location'),
  notifications: from(heads, 'Notifications'),
  bluetooth: from(heads, 'Bluetooth'),
  // Square.
  happyBus: from(rounds, 'HappyBus'),
  sleepingBus: from(rounds, 'SleepingBus'),
  puzzledBus: from(rounds, 'PuzzledBus'),
  scanCard: from(rounds, 'ScanCard'),
  store: from(rounds, 'Store'),
  searchCard: from(rounds, 'SearchCard'),
  voucher: from(rounds, 'Voucher'),
  emptyLetterbox: from(rounds, 'EmptyLetterbox'),
  lightBulb: from(rounds, 'LightBulb'),
  // On a pale yellow background, 174 high.
  login: from(bands, 'Login'),
  ticketHistory: from(bands, 'TicketHistory'),
  // The same, 214 high.
  paymentMethods: from(shop, 'PaymentMethods'),
  done: from(shop, 'Done'),
  townHall: from(shop, 'TownHall'),
};

interface Props extends ViewProps {
  name: keyof typeof pictures;
}

/** Fills its container unless `style` gives a size. Hidden from screen readers, since pictures are decorative. */
export const Picture = ({ name, ...props }: Props) => {
  const Drawing = pictures[name];
  return (
    <View {...props}>
      <Suspense fallback={null}>
        <Drawing />
      </Suspense>
    </View>
  );
};
