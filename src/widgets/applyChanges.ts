import type { WidgetConfig } from './widgetTypes';

type List = WidgetConfig[];

const find = (list: List, id: string) => list.find(widget => widget.id === id);

/** The ids of as many widgets as possible that follow each other as before. The traveller has moved the others. */
const findUnmoved = (before: List, now: List) => {
  const placeOf = (id?: string) => before.findIndex(widget => widget.id === id);
  const longest = (rows: string[][]) =>
    rows.reduce<string[]>((one, other) => (other.length > one.length ? other : one), []);
  const rows: string[][] = [];
  for (const { id } of now) {
    if (find(before, id)) rows.push([...longest(rows.filter(row => placeOf(row.at(-1)) < placeOf(id))), id]);
  }
  return longest(rows);
};

/**
 * Applies the traveller's changes, from the list `before` to that of `now`, to a list that has arrived from the account
 * meanwhile: what another phone has changed stays, unless the traveller has changed the same.
 */
export const applyChanges = (before: List, now: List, arrived: List): List => {
  const unmoved = findUnmoved(before, now);
  const added = now.filter(({ id }) => !find(before, id));
  const configure = (widget: WidgetConfig): WidgetConfig => {
    const old = new Map<string, unknown>(Object.entries(find(before, widget.id) ?? {}));
    const fields = Object.entries(find(now, widget.id) ?? {});
    const changed = fields.filter(([name, value]) => value !== old.get(name));
    return changed.length ? { ...widget, ...Object.fromEntries(changed) } : widget;
  };

  const result = arrived.filter(({ id, type }) =>
    // If both phones have added the same type, one widget is enough.
    find(before, id) ? unmoved.includes(id) : !added.some(widget => widget.id === id || widget.type === type),
  );
  // From the end, so that the widget below is already in its place.
  for (let index = now.length - 1; index >= 0; index--) {
    const { id } = now[index]!;
    const placed = find(added, id) ?? find(arrived, id);
    if (unmoved.includes(id) || !placed) continue;
    const below = now.slice(index + 1).find(widget => find(result, widget.id));
    result.splice(below ? result.findIndex(widget => widget.id === below.id) : result.length, 0, placed);
  }
  return result.map(configure);
};
