import type { WidgetsQuery } from '@/backend/graphqlOperations';
import { fieldOf } from '@/widgets/getWidgetsInput';
import type { WidgetConfig, WidgetType } from '@/widgets/widgetTypes';

type Answer = NonNullable<WidgetsQuery['widgets']>;
type Field = (typeof fieldOf)[WidgetType];
type FavoriteField = {
  [Name in Field]: NonNullable<Answer[Name]>[number] extends { data?: unknown } ? Name : never;
}[Field];

/** What a widget of favorites shows one card for. */
export type ItemOf<Name extends FavoriteField> = NonNullable<
  NonNullable<Answer[Name]>[number]['data']
>[number];

/** What each widget is drawn with. Those that load by themselves need none of it. */
export interface WidgetProps<Name extends Field = Field> {
  config: WidgetConfig;
  result: NonNullable<Answer[Name]>[number];
  /** Asks for this widget alone. */
  refetch: () => void;
}

export type ShownWidget = Omit<WidgetProps, 'refetch'>;

/** In the order of the home screen, those that the server answered. */
export const widgetsToShow = (
  configs: WidgetConfig[],
  answer: Answer,
  types: readonly WidgetType[],
): ShownWidget[] =>
  configs.flatMap(config => {
    if (!types.includes(config.type)) return [];
    const results: ShownWidget['result'][] = answer[fieldOf[config.type]] ?? [];
    const result = results.find(({ id }) => id === config.id);
    return result ? [{ config, result }] : [];
  });
