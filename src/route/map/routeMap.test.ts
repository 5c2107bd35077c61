import type { RouteResultStep } from '@/backend/graphqlOperations';
import { sampleRoute } from '../gallery/sampleRoute';
import { frameRoute } from './frameRoute';
import { createPearlCords, getMiddleOfPearlCord } from './pearlCords';

const options = { isInDarkMode: false, showWalkingCyclingMinutes: false };
const steps: RouteResultStep[] = sampleRoute.steps;
const [walk, bus] = steps as [RouteResultStep, RouteResultStep];
const point = (latitude: number, longitude: number) => ({ latitude, longitude });

test('each step with a path has a cord, with its stops and its label', () => {
  const cords = createPearlCords(steps, options);
  expect(cords.map(({ markers, label }) => [markers.length, label?.type])).toEqual([
    [1, undefined],
    [5, 'PearlCordLineBoxLabel'],
    [3, 'PearlCordLineBoxLabel'],
    [4, 'PearlCordLineBoxLabel'],
    [2, 'PearlCordLineBoxLabel'],
    [2, 'PearlCordImageLabel'],
    [2, 'PearlCordImageLabel'],
    [1, undefined],
  ]);
  expect(cords.map(({ startMarker }) => !!startMarker).indexOf(true)).toBe(0);
  expect(cords.map(({ endMarker }) => !!endMarker).indexOf(true)).toBe(cords.length - 1);
});

test('a single step has both flags, keeps its last pearl, and tells its minutes where they are asked for', () => {
  const [cord] = createPearlCords([walk], { isInDarkMode: true, showWalkingCyclingMinutes: true });
  expect(cord).toMatchObject({
    startMarker: { coordinate: point(51.05, 3.72) },
    endMarker: { coordinate: point(51.0513, 3.7222) },
    markers: [{ coordinate: point(51.0513, 3.7222) }],
    label: { type: 'PearlCordWalkingLabel', label: '5 min' },
    tintColor: '#e5e5e5',
  });
});

test('a flag belongs to the first step, even if that has no way to show', () => {
  const cords = createPearlCords([{ __typename: 'WaitingStep', minutes: 3 }, bus, walk], options);
  expect(cords.map(({ startMarker, endMarker }) => [!!startMarker, !!endMarker])).toEqual([
    [false, false],
    [false, true],
  ]);
});

test.each([
  ['two points have no middle', [point(1, 1), point(2, 2)], undefined],
  ['of three points the later two count', [point(1, 1), point(2, 2), point(4, 4)], point(3, 3)],
])('%s', (_, points, middle) => expect(getMiddleOfPearlCord(points)).toEqual(middle));

const corner = [point(51, 4), point(51.01, 4.004)];
test.each([
  ['half open, most of the room lies below the journey', corner, 'HALF', 51 - 0.012],
  ['lowered, little', corner, 'CLOSED', 51 - 0.004],
  [
    'a wide journey needs as much room below it as it is wide',
    [point(51, 4), point(51.01, 4.05)],
    'HALF',
    50.95,
  ],
  ['a journey along one parallel can be shown, too', [point(51, 4), point(51, 4.05)], 'HALF', 50.95],
] as const)('%s', (_, points, panelState, lowest) => {
  const framed = frameRoute([...points], { panelState, aspect: 2 });
  expect(Math.min(...framed.map(({ latitude }) => latitude))).toBeCloseTo(lowest, 6);
});

test('a panel that covers the map moves nothing', () =>
  expect(frameRoute(corner, { panelState: 'OPEN', aspect: 2 })).toEqual([]));
