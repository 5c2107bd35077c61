interface Room {
  /** The window's height. */
  height: number;
  notchSize: number;
  /** The height of the banners that cover the lower end of the sheet. */
  bannersHeight: number;
  screenReaderEnabled: boolean;
  /** In a wide window the list is beside the map and below the search box. */
  isWide: boolean;
}

/** Title only, half of the map, or nearly the full height. With a screen reader or in a wide window always the last one. */
export const snapPointsOf = ({ height, notchSize, bannersHeight, screenReaderEnabled, isWide }: Room) => {
  const share = (points: number) => `${(points / height) * 100}%`;
  if (screenReaderEnabled) return Array<string>(3).fill(share(height - notchSize - 100));
  if (isWide) return Array<string>(3).fill(share(height - 140));
  return [share(75 + 1.1 * bannersHeight), '50%', share(height - notchSize - 30)];
};
