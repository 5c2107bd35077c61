import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { TravelState } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { RegisterBoardingButton } from './card/RegisterBoardingButton';
import { TravelStateCard } from './card/TravelStateCard';
import { ActivationPicture } from './activation/ActivationPicture';
import { BoardingIcon } from './button/BoardingIcon';
import { BoardingSkeleton } from './BoardingSkeleton';

const nothing = () => undefined;

const line = {
  ...UNKNOWN_LINE_OBJECT,
  numberPublic: '4',
  colors: { backgroundColor: '#00857C', backgroundBorderColor: '#00857C', foregroundColor: '#ffffff' },
};
const onBoard: TravelState = {
  isTravelling: true,
  isTravelAllowed: true,
  linkedPivexCardNumber: '1',
  qrCode: 'code',
  boardingTimestamp: '2027-01-05T13:05:00Z',
};
const context = { line, vehicleNumber: '2720', tripId: 'ride', tripFinished: false };

const wide = (child: ReactNode) => <View style={{ width: 340 }}>{child}</View>;
const stateCard = (changes: Partial<TravelState>) =>
  wide(
    <TravelStateCard
      showAsWidget={false}
      travelState={{ data: { travelState: { ...onBoard, ...changes } } }}
      onPressLineBox={nothing}
      onPressFollowYourRide={nothing}
    />,
  );
const button = (isAllowed: boolean, isCompact: boolean) =>
  wide(
    <RegisterBoardingButton isAllowed={isAllowed} isCompact={isCompact} isFlat={false} onPress={nothing} />,
  );

export const digitalTravelExamples: Example[] = [
  {
    name: 'TravelStateCard',
    states: {
      'on board': stateCard({ context }),
      'vehicle unknown': stateCard({}),
      'vehicle has arrived': stateCard({ context: { ...context, tripFinished: true } }),
      loading: wide(<BoardingSkeleton />),
    },
  },
  {
    name: 'RegisterBoardingButton',
    states: {
      usual: button(true, false),
      'on board': button(true, true),
      'not allowed': button(false, false),
    },
  },
  {
    name: 'BoardingIcon',
    states: {
      'to board': <BoardingIcon progress={0} />,
      'on the way': <BoardingIcon progress={0.4} />,
      'on board': <BoardingIcon progress={1} />,
      'too early': <BoardingIcon isDimmed progress={0} />,
    },
  },
  {
    name: 'ActivationPicture',
    states: {
      moving: wide(
        <View style={{ height: 195 }}>
          <ActivationPicture />
        </View>,
      ),
    },
  },
];
