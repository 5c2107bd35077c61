import { menuPlace } from './menuPlace';

const window = { width: 1440, height: 900 };
const button = (left: number, top: number) => ({ left, top, right: left + 40, bottom: top + 40 });

test.each([
  ['at the right', button(1000, 100), 300, { right: 400, top: 144, maxHeight: 740 }],
  ['at the left', button(200, 100), 300, { left: 200, top: 144, maxHeight: 740 }],
  ['low', button(200, 800), 300, { left: 200, bottom: 104, maxHeight: 780 }],
  ['long, in the upper half', button(200, 300), 700, { left: 200, top: 344, maxHeight: 540 }],
])('a menu opens at its button: %s', (_, place, height, expected) => {
  expect(menuPlace(place, height, window)).toEqual(expected);
});
