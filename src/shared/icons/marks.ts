import { colors } from '../theme';

/** The logos of the operators, square and round, and of the booking brand. */
const square = 'M5 1H19A4 4 0 0 1 23 5V19A4 4 0 0 1 19 23H5A4 4 0 0 1 1 19V5A4 4 0 0 1 5 1Z';
const round = 'M12 1A11 11 0 1 1 12 23A11 11 0 1 1 12 1Z';

const mark = (ground: string, path: string, color: string) => ({
  square: [
    { path: square, color: ground },
    { path, color },
  ],
  round: [
    { path: round, color: ground },
    { path, color },
  ],
});

export const ravelo = mark(
  colors.yellow,
  'M8 6H13A4 4 0 0 1 14.3 13.8L17 18H13.8L11.3 14H10.8V18H8ZM10.8 8.6V11.4H13A1.4 1.4 0 0 0 13 8.6Z',
  colors.darkBlue,
);
export const zerl = mark(colors.blue, 'M7 7H17V9.4L10.9 14.6H17V17H7V14.6L13.1 9.4H7Z', colors.white);
export const quva = mark(
  colors.orange400,
  'M12 6A5.6 5.6 0 1 1 12 17.2A5.6 5.6 0 1 1 12 6ZM12 8.6A3 3 0 1 0 12 14.6A3 3 0 1 0 12 8.6ZM13.5 12.2L18 16.7L16.2 18.5L11.7 14Z',
  colors.white,
);
export const wov = mark(
  colors.lagoon400,
  'M5 7.5H7.7L9.3 13.1L10.8 8H13.2L14.7 13.1L16.3 7.5H19L16 16.5H13.4L12 12L10.6 16.5H8Z',
  colors.white,
);
export const zappel = mark(
  '#5E50A1',
  'M5.5 13.5A6.5 6.5 0 0 1 18.5 13.5H16A4 4 0 0 0 8 13.5ZM6.7 15A1.6 1.6 0 1 1 6.7 18.2A1.6 1.6 0 1 1 6.7 15ZM17.3 15A1.6 1.6 0 1 1 17.3 18.2A1.6 1.6 0 1 1 17.3 15Z',
  colors.white,
);
