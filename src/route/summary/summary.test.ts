import type { RouteResultStep } from '@/backend/graphqlOperations';
import { getRouteStepIconWidth } from '../icons/RouteStepIcon';
import { getDuration } from './duration';
import { calculateExtraInfo } from './extraInfo';
import { fitSteps } from './fitSteps';

test('which steps have an icon of their own', () => {
  const steps: RouteResultStep[] = [
    { __typename: 'WalkingStep', minutes: 4 },
    { __typename: 'WaitingStep', minutes: 9 },
    { __typename: 'AccessPointStep' },
    { __typename: 'SharedScooterStep', minutes: 7 },
    { __typename: 'OwnBicycleStep', minutes: 5 },
    { __typename: 'BusStep' },
  ];
  const namesOf = (includeAll: boolean) =>
    calculateExtraInfo(steps, { includeWalking: includeAll, includeBiking: includeAll }).visibleSteps.map(
      step => step.__typename,
    );
  expect(namesOf(false)).toEqual(['SharedScooterStep', 'BusStep']);
  expect(namesOf(true)).toEqual(['WalkingStep', 'SharedScooterStep', 'OwnBicycleStep', 'BusStep']);
  expect(calculateExtraInfo(steps, {})).toMatchObject({
    totalWalkMinutes: 4,
    totalBikeMinutes: 12,
    totalWalkBikeMinutes: 16,
  });
});

test.each([
  ['all fit exactly, the last without an arrow', [54, 54], 0, 124, 2, false],
  ['"more" behind what fits', [54, 54, 54], 0, 100, 1, true],
  ['"more" in the place of the last that fitted', [54, 54, 54], 0, 150, 1, true],
  ['nothing but "more"', [54], 30, 60, 0, true],
  ['no step', [], 30, 60, 0, false],
])('%s', (_, widths, used, maxWidth, count, hasMore) =>
  expect(fitSteps(widths, used, maxWidth)).toEqual({ count, hasMore }),
);

test.each([
  ['PROVIDER_ONLY', undefined, 2, 45],
  ['LINE_ONLY', '125', 1, 54],
  ['LINE_ONLY', 'N1234', 1, 67],
  ['LINE_ONLY', 'N1234', 2, 102],
  ['COMBINED', '5', 1, 77],
] as const)('%s of line %s at font scale %s is %s wide', (mode, lineLabel, fontScale, width) =>
  expect(getRouteStepIconWidth({ mode, lineLabel }, fontScale)).toBe(width),
);

test('hours and minutes', () => {
  expect([45, 60, 125].map(getDuration)).toEqual([
    { hours: 0, minutes: 45 },
    { hours: 1, minutes: 0 },
    { hours: 2, minutes: 5 },
  ]);
});
