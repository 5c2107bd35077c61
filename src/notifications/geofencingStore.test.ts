import {
  addGeofences,
  geofencingReducer,
  removeActiveRouteGeofences,
  removeGeofenceById,
  type NewGeofence,
} from './geofencingStore';

const area = (id: number, type: NewGeofence['type'] = 'route', title = 'Get off'): NewGeofence => ({
  id,
  type,
  area: { latitude: 51, longitude: 4 },
  content: { title, message: '' },
});
const start = geofencingReducer(undefined, addGeofences([area(1), area(102938, 'stopNotification')]));
const idsAfter = (action: { type: string }) => geofencingReducer(start, action).areas.map(({ id }) => id);

test.each([
  ['an area that is there already is not added again', addGeofences([area(1), area(2)]), [1, 102938, 2]],
  ['an area without an id is left out', addGeofences([area(0)]), [1, 102938]],
  ['what is no list adds nothing', addGeofences({} as NewGeofence[]), [1, 102938]],
  ['one area is removed', removeGeofenceById(102938), [1]],
  ['the end of the route leaves the stop alarm', removeActiveRouteGeofences(), [102938]],
  ['each start begins without areas', { type: 'BOOT' }, []],
  ['a logout changes nothing', { type: 'LOG_OUT' }, [1, 102938]],
])('%s', (_, action, ids) => expect(idsAfter(action)).toEqual(ids));

test('the area that stood there first keeps its texts and its date', () => {
  const { areas } = geofencingReducer(start, addGeofences([area(1, 'route', 'Other')]));
  expect(areas[0]).toBe(start.areas[0]);
});
