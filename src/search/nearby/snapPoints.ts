interface Room {
  /** Of the window. */
  height: number;
  notchSize: number;
  /** Of the messages that lie over the sheet's lower end. */
  bannersHeight: number;
  screenReaderEnabled: boolean;
  /** The list stands below the search box and beside the map. */
  isWide: boolean;
}

/** Lowest its title shows, then half of the map, then next to nothing of it. A screen reader has no use for the map. */
export const snapPointsOf = ({ height, notchSize, bannersHeight, screenReaderEnabled, isWide }: Room) => {
  const share = (points: number) => `${(points / height) * 100}%`;
  if (screenReaderEnabled) return Array<string>(3).fill(share(height - notchSize - 100));
  if (isWide) return Array<string>(3).fill(share(height - 140));
  return [share(75 + 1.1 * bannersHeight), '50%', share(height - notchSize - 30)];
};
