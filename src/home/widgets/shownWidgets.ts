import type { WidgetsQuery } from '@/backend/graphqlOperations';
import { fieldOf, isQueried } from '@/widgets/getWidgetsInput';
import type { WidgetConfig, WidgetType } from '@/widgets/widgetTypes';

type Answer = NonNullable<WidgetsQuery['widgets']>;
type Field = (typeof fieldOf)[keyof typeof fieldOf];
type FavoriteField = {
  [Name in Field]: NonNullable<Answer[Name]>[number] extends { data?: unknown } ? Name : never;
}[Field];

/** The data for one card. */
export type ItemOf<Name extends FavoriteField> = NonNullable<
  NonNullable<Answer[Name]>[number]['data']
>[number];

/** The properties of a widget. Those that load their own data ignore them. */
export interface WidgetProps<Name extends Field = Field> {
  config: WidgetConfig;
  result: NonNullable<Answer[Name]>[number];
  /** Reloads only this widget. */
  refetch: () => void;
}

export interface ShownWidget extends Pick<WidgetProps, 'config'> {
  /** Undefined until the server has answered. */
  result?: WidgetProps['result'];
}

/** In the order of the home screen. */
export const widgetsToShow = (
  configs: WidgetConfig[],
  answer: Answer,
  types: readonly WidgetType[],
): ShownWidget[] =>
  configs.flatMap((config): ShownWidget[] => {
    if (!types.includes(config.type)) return [];
    if (!isQueried(config.type)) return [{ config, result: config }];
    const results: WidgetProps['result'][] = answer[fieldOf[config.type]] ?? [];
    return [{ config, result: results.find(({ id }) => id === config.id) }];
  });

/** Widgets without data, which were just added, get a placeholder while loading and an error after a failure. */
export const resolveMissing = (widgets: ShownWidget[], state: 'loading' | 'failed' | 'answered') =>
  widgets.flatMap((widget): ShownWidget[] => {
    if (widget.result || state === 'loading') return [widget];
    const { config } = widget;
    return state === 'failed' ? [{ config, result: { ...config, error: 'GENERIC_ERROR' } }] : [];
  });
