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

export interface ShownWidget extends Pick<WidgetProps, 'config'> {
  /** Absent as long as the server has not answered for it. */
  result?: WidgetProps['result'];
}

/** In the order of the home screen. */
export const widgetsToShow = (
  configs: WidgetConfig[],
  answer: Answer,
  types: readonly WidgetType[],
): ShownWidget[] =>
  configs.flatMap(config => {
    if (!types.includes(config.type)) return [];
    const results: WidgetProps['result'][] = answer[fieldOf[config.type]] ?? [];
    return [{ config, result: results.find(({ id }) => id === config.id) }];
  });

/** What was added a moment ago has a placeholder until it comes, or says that it failed to. */
export const settle = (widgets: ShownWidget[], state: { isLoading: boolean; hasFailed: boolean }) =>
  widgets.flatMap((widget): ShownWidget[] => {
    if (widget.result || state.isLoading) return [widget];
    const { config } = widget;
    return state.hasFailed ? [{ config, result: { ...config, error: 'GENERIC_ERROR' } }] : [];
  });
