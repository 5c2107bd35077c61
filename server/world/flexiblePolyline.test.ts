import { encodePolyline } from './flexiblePolyline';

test('writes a path as the published format does', () => {
  const path = [
    { lt: 50.10228, ln: 8.69821 },
    { lt: 50.10201, ln: 8.69567 },
    { lt: 50.10063, ln: 8.6915 },
    { lt: 50.09878, ln: 8.68752 },
  ];
  expect(encodePolyline(path)).toBe('BFoz5xJ67i1B1B7PzIhaxL7Y');
});
