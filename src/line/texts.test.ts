import type { Transport, TravelType } from '@/backend/graphqlOperations';
import { getAccessibleCrowdedness, getOccupancyFromScore } from '@/signs/crowdednessUtil';
import { getPearlCordColorFromColors } from './pearlCordColor';
import { translateRouteTransport, translateVehicleType } from '@/signs/vehicleTypeTranslation';

it.each([
  [0.249, 'many-available'],
  [0.25, 'some-available'],
  [0.5, 'only-standing'],
  [0.75, 'full'],
])('reads a crowd of %s as %s', (score, level) => {
  expect(getOccupancyFromScore(score)).toBe(level);
});

it('says how full a vehicle is, and nothing when nobody knows', () => {
  expect(getAccessibleCrowdedness({ id: 'ride', score: 0 })).toBe('with plenty of seats available');
  expect(getAccessibleCrowdedness({ id: 'ride', score: null })).toBe('');
});

it('has a word for each vehicle', () => {
  const vehicles = ['bus', 'kelbo', 'trein', 'train'].map(type => translateVehicleType(type as TravelType));
  expect(vehicles).toEqual(['bus', 'kelbo', 'train', '']);
  const transports = ['TRAIN', 'BIKE', 'ON_DEMAND_BUS', 'FERRY'].map(each =>
    translateRouteTransport(each as Transport),
  );
  expect(transports).toEqual(['train', 'own bicycle', 'bus', 'bus']);
});

it.each([
  [{ backgroundColor: '#C8102E', backgroundBorderColor: '#000000' }, '#C8102E'],
  [{ backgroundColor: '#FFFFFF', backgroundBorderColor: '#1D4F91' }, '#1D4F91'],
  [{ backgroundColor: '#ffffff', backgroundBorderColor: '#FFFFFF' }, '#B6B6B6'],
  [undefined, '#B6B6B6'],
])('draws the cord of %j in %s', (colors, color) => {
  expect(getPearlCordColorFromColors(colors)).toBe(color);
});
