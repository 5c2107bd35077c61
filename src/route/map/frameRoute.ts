import type { MapCoordinate } from '@/map/MapView';
import type { PanelState } from '@/shared/panelStates';

/** In degrees. The minimum height and width, since the aspect ratio of a straight route would be infinite. */
const MIN_SPAN = 0.0005;

const reach = (values: number[]) => {
  const [from, to] = [Math.min(...values), Math.max(...values)];
  return { from, to, span: Math.max(to - from, MIN_SPAN) };
};

/**
 * The corners of the area that a map must show, so that the route is visible above the panel. `aspect` is the map's
 * height divided by its width.
 */
export const frameRoute = (
  points: MapCoordinate[],
  { panelState, aspect }: { panelState: PanelState; aspect: number },
): MapCoordinate[] => {
  if (!points.length || panelState === 'OPEN') return [];
  const along = reach(points.map(({ latitude }) => latitude));
  const across = reach(points.map(({ longitude }) => longitude));
  const isWide = across.span > along.span / aspect;
  const stretch = isWide ? Math.max(across.span / along.span, 1.4) : 1.2;
  const below = panelState === 'HALF' ? stretch : 0.4;
  return [
    { latitude: along.from - 0.1 * along.span, longitude: across.from - 0.1 * across.span },
    { latitude: along.to + 0.1 * along.span, longitude: across.to + 0.1 * across.span },
    { latitude: along.from - below * along.span, longitude: across.to },
  ];
};
