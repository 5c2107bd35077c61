import type { WidgetConfig } from '@/widgets/widgetTypes';

/**
 * Sorts the stored widgets by these ids. Widgets whose id isn't listed, since they weren't shown, keep their
 * positions.
 */
export const inOrder = (stored: WidgetConfig[], ids: string[]): WidgetConfig[] => {
  const ordered = ids.flatMap(id => stored.find(widget => widget.id === id) ?? []);
  return stored.map(widget => (ids.includes(widget.id) ? (ordered.shift() ?? widget) : widget));
};
