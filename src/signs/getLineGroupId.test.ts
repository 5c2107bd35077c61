import { getDirectionCode, getLineGroupId, getLineId } from './getLineGroupId';

test.each([
  [{ entityNumber: 3, number: '12', directionCode: 1 }, '30121', '3012'],
  [{ entityNumber: '3', number: '012', directionCode: '1' }, '30121', '3012'],
  [{ entityNumber: 3, number: '5', directionCode: 2 }, '30052', '3005'],
  [{ entityNumber: 3, number: '1234', directionCode: 2 }, '42342', '31234'],
])('%j', (line, id, groupId) => {
  expect(getLineId(line)).toBe(id);
  expect(getLineGroupId(line.entityNumber, line.number)).toBe(groupId);
  expect(getDirectionCode(id, line)).toBe(String(line.directionCode));
});
