import type { WidgetsQuery } from '@/backend/graphqlOperations';
import type { WidgetConfig } from '@/widgets/widgetTypes';
import { resolveMissing, widgetsToShow } from './shownWidgets';

const stops = (id: string): WidgetConfig => ({ id, type: 'FAVORITE_STOPS_WIDGET', numberOfStops: 9 });
const tickets: WidgetConfig = { id: 't', type: 'TICKETS_WIDGET' };
const boarding: WidgetConfig = { id: 'd', type: 'DIGITAL_TRAVEL_WIDGET' };

test('widgets come in the order of the home screen, each with its own answer', () => {
  const result = (id: string) => ({ id, type: 'any' });
  const answer = {
    favoriteStopsWidgets: [result('a'), result('b'), result('t')],
    ticketsWidgets: [result('t')],
    digitalTravelWidgets: [result('d')],
  } as NonNullable<WidgetsQuery['widgets']>;
  const unknown = { id: 'x', type: 'LATER_WIDGET' } as never;
  const configs = [stops('b'), boarding, unknown, tickets, stops('new'), stops('a')];
  const widgets = widgetsToShow(configs, answer, ['FAVORITE_STOPS_WIDGET', 'TICKETS_WIDGET']);
  const shown = (state: 'loading' | 'failed' | 'answered') =>
    resolveMissing(widgets, state).map(({ config, result }) => [config.id, result?.id]);
  const [first, second, last] = ['b', 't', 'a'].map(id => [id, id]);
  expect(shown('answered')).toEqual([first, second, last]);
  expect(shown('loading')).toEqual([first, second, ['new', undefined], last]);
  expect(shown('failed')).toEqual([first, second, ['new', 'new'], last]);
});

test('a widget of which the query knows nothing is shown without an answer of its own', () => {
  const news = { id: 'n', type: 'NEWS_WIDGET' } as never;
  expect(widgetsToShow([news], {}, ['NEWS_WIDGET' as never])).toEqual([{ config: news, result: news }]);
});
