import { leftTilt, rightTilt } from './tilt';

const degrees = ({ transform }: ReturnType<typeof leftTilt>) => {
  const turn = transform.find(step => 'rotate' in step) as { rotate: string };
  return Math.round((parseFloat(turn.rotate) * 180) / Math.PI) + 0;
};

it('points up on a low sheet, lies flat in the middle, points down on a high one, and never tilts further', () => {
  const places = [-1, 0, 1, 2, 3];
  expect(places.map(place => degrees(leftTilt(place)))).toEqual([-30, -30, 0, 30, 30]);
  expect(places.map(place => degrees(rightTilt(place)))).toEqual([30, 30, 0, -30, -30]);
});
