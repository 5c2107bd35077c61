import type { WidgetConfig } from '@/widgets/widgetTypes';
import { isReportDue, reportOf } from './widgetReport';

const stops = (id: string): WidgetConfig => ({ id, type: 'FAVORITE_STOPS_WIDGET', numberOfStops: 9 });
const boarding: WidgetConfig = { id: 'd', type: 'DIGITAL_TRAVEL_WIDGET' };

test('the daily report counts favorites and names every stored widget', () => {
  expect(reportOf({ stops: [{ id: '1' }] as never }, [stops('a'), boarding])).toEqual({
    profile_stops_count: 1,
    profile_lines_count: 0,
    profile_routes_count: 0,
    profile_locations_count: 0,
    favorite_stops_widget: true,
    widget_stops_count: 9,
    widget_stops_visualisation: undefined,
    digital_travel_widget: true,
  });
  const day = 86_400_000;
  expect([isReportDue(0, day), isReportDue(0, day + 1)]).toEqual([false, true]);
});
