/** In seconds: after a flick, the sheet moves on as far as it would in this time. */
const FLICK = 0.2;

/** The snap points in pixels, for this available height. */
export const heightsOf = (snapPoints: (number | string)[], room: number) =>
  snapPoints.map(point => {
    const height = typeof point === 'number' ? point : (parseFloat(point) / 100) * room;
    return Math.min(height, room);
  });

/** The fractional index of a height between the snap points; -1 is closed. */
export const indexAt = (heights: number[], height: number) => {
  const above = heights.findIndex(other => other > height);
  if (above < 0) return heights.length - 1;
  const lower = heights[above - 1] ?? 0;
  return above - 1 + (height - lower) / ((heights[above] ?? 0) - lower);
};

/** The snap point to move to after a release at this height; `speed` is upwards, in points per second. */
export const nearestIndex = (heights: number[], height: number, speed: number) => {
  const distances = heights.map(other => Math.abs(other - height - speed * FLICK));
  return distances.indexOf(Math.min(...distances));
};
