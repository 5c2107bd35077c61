import { callToAction } from './callToAction';

const label = { en: '' };

test.each([
  ['NewLineEvent', { routeLabel: label }, 'ok'],
  ['ChangeLineEvent', { routeLabel: label }, 'more'],
  ['ChangeLineEvent', { timetableLabel: label }, 'ok'],
  ['RemoveLineEvent', { alternativeLinesButton: label }, 'lines'],
  ['RemoveLineEvent', { alternativeLinesButton: null }, 'ok'],
  ['ChangeStopEvent', { changedLinesLabel: label }, 'more'],
  ['ChangeStopEvent', { nameLabel: label }, 'ok'],
  ['RemoveStopEvent', { nearbyStopsButton: label }, 'stops'],
  ['RemoveStopEvent', {}, 'ok'],
])('%s with %j: %s', (__typename, fields, expected) => {
  expect(callToAction({ __typename, ...fields } as never)).toBe(expected);
});
