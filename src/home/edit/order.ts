import type { WidgetConfig } from '@/widgets/widgetTypes';

/** The stored widgets in the order of these ids. Those that the traveller was not shown keep their places. */
export const inOrder = (stored: WidgetConfig[], ids: string[]): WidgetConfig[] => {
  const ordered = ids.flatMap(id => stored.find(widget => widget.id === id) ?? []);
  return stored.map(widget => (ids.includes(widget.id) ? (ordered.shift() ?? widget) : widget));
};
