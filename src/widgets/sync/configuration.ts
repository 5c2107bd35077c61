import { countFieldOf, isFavoriteWidget, type WidgetConfig } from '../widgetTypes';

/** What a phone and the account send each other. */
export interface Configuration {
  widgets?: WidgetConfig[];
  lastUpdatedAt?: number;
}

/** Earlier versions didn't store the number of items. */
export const fillCounts = (widget: WidgetConfig): WidgetConfig => {
  if (!isFavoriteWidget(widget.type)) return widget;
  const count = countFieldOf[widget.type];
  if (widget[count] !== undefined) return widget;
  return { ...widget, [count]: widget.visualisation === 'CAROUSEL' ? 3 : 6 };
};

const isWidget = (value: unknown): value is WidgetConfig => {
  const { id, type } = (value ?? {}) as Partial<WidgetConfig>;
  return typeof id === 'string' && typeof type === 'string';
};

/** Parses the account's list. Throws if it contains anything that the home screen can't show. */
export const parseConfiguration = (json: string): Configuration => {
  const parsed: unknown = JSON.parse(json);
  if (typeof parsed !== 'object' || parsed === null || Array.isArray(parsed)) {
    throw new TypeError('No configuration of widgets');
  }
  const { widgets, lastUpdatedAt } = parsed as { widgets?: unknown; lastUpdatedAt?: unknown };
  if (widgets !== undefined && !(Array.isArray(widgets) && widgets.every(isWidget))) {
    throw new TypeError('No list of widgets');
  }
  return {
    widgets,
    lastUpdatedAt: typeof lastUpdatedAt === 'number' ? lastUpdatedAt : undefined,
  };
};
