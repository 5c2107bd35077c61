import type { WidgetConfig } from '../widgetTypes';

type List = WidgetConfig[] | undefined;

/** Applies the traveller's changes from `before` to `now` to the account's list, which arrived later. */
export const joinLists = (before: List = [], now: List = [], account: List = []): WidgetConfig[] => {
  const find = (list: WidgetConfig[], id: string) => list.find(widget => widget.id === id);
  const kept = account.flatMap(widget => {
    const own = find(now, widget.id);
    if (!own) return find(before, widget.id) ? [] : [widget];
    return own === find(before, widget.id) ? [widget] : [own];
  });
  return [...kept, ...now.filter(({ id }) => !find(account, id))];
};
