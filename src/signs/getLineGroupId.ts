type Code = number | string;

interface LineNumber {
  entityNumber: Code;
  number: Code;
}

/** The id of a line in both directions, as used for favorites: 3 and 12 give "3012". */
export const getLineGroupId = (entityNumber: Code, number: Code) =>
  `${entityNumber}${String(number).padStart(3, '0')}`;

// Links pass the numbers as text.
const firstPartOf = ({ entityNumber, number }: LineNumber) =>
  String(Number(entityNumber) * 1000 + Number(number));

/** The id of a line in one direction. */
export const getLineId = (line: LineNumber & { directionCode: Code }) =>
  firstPartOf(line) + line.directionCode;

/** The last part of a line's id. */
export const getDirectionCode = (lineId: string, line: LineNumber) => lineId.slice(firstPartOf(line).length);
