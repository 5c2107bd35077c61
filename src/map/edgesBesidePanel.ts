/** The width of the panel that covers the left of the map in a wide window. */
export const PANEL = 420;

/** The padding in pixels to use when the map is fitted to coordinates. */
export const edgesBesidePanel = (edge: number, isWide: boolean) => ({
  top: edge,
  left: isWide ? PANEL + edge : edge,
  right: edge,
  bottom: edge,
});
