/** How far a flick carries the sheet, in seconds at the speed with which it was let go. */
const FLICK = 0.2;

/** The heights of the snap points in a room of this height. */
export const heightsOf = (snapPoints: (number | string)[], room: number) =>
  snapPoints.map(point => {
    const height = typeof point === 'number' ? point : (parseFloat(point) / 100) * room;
    return Math.min(height, room);
  });

/** Where this height lies between the snap points; -1 is closed. */
export const indexAt = (heights: number[], height: number) => {
  const above = heights.findIndex(other => other > height);
  if (above < 0) return heights.length - 1;
  const lower = heights[above - 1] ?? 0;
  return above - 1 + (height - lower) / ((heights[above] ?? 0) - lower);
};

/** The snap point for a sheet that is let go at this height, moving up at so many points a second. */
export const nearestIndex = (heights: number[], height: number, speed: number) => {
  const distances = heights.map(other => Math.abs(other - height - speed * FLICK));
  return distances.indexOf(Math.min(...distances));
};
