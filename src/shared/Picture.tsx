import { Suspense, type ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';
import { lazyWithRetry } from './lazyWithRetry';

/** A picture is fetched when one of its file is first shown. */
const from = <Names extends string>(load: () => Promise<Record<Names, ComponentType>>, name: Names) =>
  lazyWithRetry(async () => (await load())[name]);

const heads = () => import('./pictures/heads');
const rounds = () => import('./pictures/rounds');
const bands = () => import('./pictures/bands');
const shop = () => import('./pictures/shop');

const pictures = {
  welcome: from(() => import('./pictures/Welcome'), 'Welcome'),
  update: from(() => import('./pictures/Update'), 'Update'),
  // On a band of 375 × 184.
  builders: from(() => import('./pictures/Builders'), 'Builders'),
  // At the head of a dialog, 195 high.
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
  // On a pale yellow band, 174 high.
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

/** Fills its box; the style gives the size. Pictures only decorate, so screen readers pass them over. */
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
