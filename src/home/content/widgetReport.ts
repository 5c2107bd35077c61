import type { Profile } from '@/backend/graphqlOperations';
import { countFieldOf, isFavoriteWidget, type WidgetConfig } from '@/widgets/widgetTypes';

type Lists = 'stops' | 'lineGroups' | 'routes' | 'locations';
type Counted = { [List in Lists]?: Pick<Profile, List>[List] };

const names = {
  FAVORITE_STOPS_WIDGET: 'stops',
  FAVORITE_LINES_WIDGET: 'lines',
  FAVORITE_LOCATIONS_WIDGET: 'locations',
  FAVORITE_ROUTES_WIDGET: 'routes',
} as const;

const DAY = 24 * 60 * 60 * 1000;

export const isReportDue = (last: number, now: number) => last < now - DAY;

/** The number of favorites and the types of widgets, without anything that identifies them. */
export const reportOf = (
  { stops, lineGroups, routes, locations }: Counted,
  configs: WidgetConfig[],
): Record<string, unknown> => ({
  profile_stops_count: stops?.length ?? 0,
  profile_lines_count: lineGroups?.length ?? 0,
  profile_routes_count: routes?.length ?? 0,
  profile_locations_count: locations?.length ?? 0,
  ...Object.fromEntries(
    configs.flatMap(config => {
      const { type, visualisation } = config;
      const isThere: [string, unknown] = [type.toLowerCase(), true];
      if (!isFavoriteWidget(type)) return [isThere];
      const name = names[type];
      return [
        isThere,
        [`widget_${name}_count`, config[countFieldOf[type]]],
        [`widget_${name}_visualisation`, visualisation],
      ];
    }),
  ),
});
