import type { WidgetConfig } from '../widgetTypes';

type List = WidgetConfig[] | undefined;

/** The account's list with what the traveller changed from `before` to `now` while it was still on its way. */
export const joinLists = (before: List = [], now: List = [], account: List = []): WidgetConfig[] => {
  const find = (list: WidgetConfig[], id: string) => list.find(widget => widget.id === id);
  const kept = account.flatMap(widget => {
    const own = find(now, widget.id);
    if (!own) return find(before, widget.id) ? [] : [widget];
    return own === find(before, widget.id) ? [widget] : [own];
  });
  return [...kept, ...now.filter(({ id }) => !find(account, id))];
};
