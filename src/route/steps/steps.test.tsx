import { fireEvent, screen } from '@testing-library/react-native';
import type { RouteResultStep } from '@/backend/graphqlOperations';
import { renderInTheme } from '@/shared/testing/inTheme';
import type { ClosestStop } from '../guidance/closestStop';
import { needsSpacerAtEnd, needsSpacerBefore } from '../panel/needsSpacer';
import { sampleRoute } from '../gallery/sampleRoute';
import { StepRow } from './StepRow';

const onStepPress = jest.fn();
const onStopPress = jest.fn();
const step = <Kind extends RouteResultStep['__typename']>(kind: Kind, more: object = {}) =>
  ({ ...sampleRoute.steps.find(({ __typename }) => __typename === kind), ...more }) as RouteResultStep;
const show = (shown: RouteResultStep, more: { isActive?: boolean; closestStop?: ClosestStop } = {}) =>
  renderInTheme(
    <StepRow isActive={false} {...more} step={shown} onStepPress={onStepPress} onStopPress={onStopPress} />,
  );
const hidden = { includeHiddenElements: true };

test('a late vehicle is told beside the planned time, an estimate without a vehicle is not', () => {
  show(step('BusStep'));
  expect(screen.getByText('14:07', hidden)).toBeTruthy();
  expect(screen.getByText('+ 4', hidden)).toBeTruthy();
  expect(screen.getByText('on time', hidden)).toBeTruthy();
  expect(screen.getByText('Attention, diversion for this line!', hidden)).toBeTruthy();

  const bus = sampleRoute.steps[1] as { departureStop: object };
  screen.unmount();
  show(
    step('BusStep', { departureStop: { ...bus.departureStop, isRealtime: false }, nrOfStopsNotServed: 0 }),
  );
  expect(screen.queryByText('+ 4', hidden)).toBeNull();
  expect(screen.queryByText(/diversion/, hidden)).toBeNull();
});

test('the stops between are counted, and named on a press; each opens', () => {
  show(step('BusStep'));
  expect(screen.queryByText('Stop Castle')).toBeNull();
  fireEvent.press(screen.getByText('3 stops'));
  fireEvent.press(screen.getByText('Stop Old Mill'));
  expect(onStopPress).toHaveBeenLastCalledWith(expect.objectContaining({ id: '200104' }));
  expect(screen.getByLabelText('Bakers Lane Note: this stop is not served')).toBeTruthy();
});

test.each<[string, RouteResultStep, string]>([
  ['one stop', step('TramStep'), '1 stop'],
  ['two stations', step('TrainStep'), '2 stations'],
])('%s', (_, shown, text) => {
  show(shown);
  expect(screen.getByText(text)).toBeTruthy();
});

test('the traveller is shown at the stop that is nearest, the bell where to get off', () => {
  const closestStop: ClosestStop = {
    index: 5,
    type: 'intermediateStations',
    intermediateIndex: 1,
    distance: 9,
  };
  show(step('TrainStep'), { isActive: true, closestStop });
  expect(screen.getAllByTestId('traveller')).toHaveLength(1);
  fireEvent.press(screen.getByText('2 stations'));
  expect(screen.getAllByTestId('traveller')).toHaveLength(1);
  expect(screen.getAllByTestId('bell')).toHaveLength(1);
});

test('a way can be looked at where there is one', () => {
  show(step('WalkingStep'));
  fireEvent.press(screen.getByRole('button'));
  expect(onStepPress).toHaveBeenCalledTimes(1);
  screen.unmount();
  show(step('WalkingStep', { polyline: null }));
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['WaitingStep', '1 hour wait'],
  ['SharedScooterStep', 'Nearest scooter sharing'],
  ['SharedScooterStep', 'Scooter 900 metres (4 min)'],
  ['AccessPointStep', 'Go to South entrance'],
] as const)('%s: %s', (kind, text) => {
  show(step(kind));
  expect(screen.getByText(text, hidden)).toBeTruthy();
});

test('rides keep a distance where nothing on foot lies between them', () => {
  const kinds = ['BusStep', 'TramStep', 'WalkingStep', 'MetroStep', 'BusStep'] as const;
  const steps = kinds.map(__typename => ({ __typename }) as RouteResultStep);
  expect(steps.map((_, index) => needsSpacerBefore(steps, index))).toEqual([true, true, false, false, false]);
  expect(needsSpacerAtEnd(steps)).toBe(true);
  expect(needsSpacerAtEnd(steps.slice(0, 4))).toBe(false);
});
