/** In a wide window the panel takes so much of the map's left side. */
export const PANEL = 420;

/** The room to keep free around what a map is to show, in pixels. */
export const edgesBesidePanel = (edge: number, isWide: boolean) => ({
  top: edge,
  left: isWide ? PANEL + edge : edge,
  right: edge,
  bottom: edge,
});
