/** A tram from the side, as high as the bus. */
export const tramSide = [
  // The pantograph
  'M8 5.5H16V6.4H13L14.8 8.2H13.3L12 6.9L10.7 8.2H9.2L11 6.4H8Z',
  'M4 8H20C21.2 8 21.9 8.7 22.2 9.8L23 12.6V15C23 15.6 22.6 16 22 16H2C1.4 16 1 15.6 1 15V12.6L1.8 9.8C2.1 8.7 2.8 8 4 8Z',
  // The windows
  'M3.5 9.5L2.7 12.4H5.7V9.5ZM7.2 9.5V12.4H11.3V9.5ZM12.7 9.5V12.4H16.8V9.5ZM18.3 9.5V12.4H21.3L20.5 9.5Z',
  // The bogies
  'M4.2 15.9H9.8L9.2 17.9H4.8ZM14.2 15.9H19.8L19.2 17.9H14.8Z',
].join('');
