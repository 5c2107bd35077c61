import type { ComponentType, ReactElement } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Screens } from '@/navigation/routeNames';
import type { TextKey } from '@/utils/translate';
import type { FavoriteWidgetType, WidgetConfig } from '@/widgets/widgetTypes';

/** The differences between the widgets with favorites. */
export interface FavoriteWidgetConfig<Item> {
  type: FavoriteWidgetType;
  texts: Record<'title' | 'spokenTitle' | 'position' | 'showAllHint' | 'failed', TextKey>;
  showAllEvent: string;
  list: (typeof Screens)['FAVORITE_STOPS' | 'FAVORITE_LINES' | 'FAVORITE_LOCATIONS' | 'FAVORITE_ROUTES'];
  settings: (typeof Screens)[`${FavoriteWidgetType}_SETTINGS`];
  /** Keeps showing old items after an error. */
  keepsItems?: boolean;
  keyOf: (item: Item) => string;
  renderItem: (
    item: Item,
    config: WidgetConfig,
    onLayout?: (event: LayoutChangeEvent) => void,
  ) => ReactElement;
  Empty: ComponentType;
  NotSignedIn: ComponentType<{ inWidget?: boolean }>;
}

/** The maximum number of items; 9 means all. */
export const amountOf = (count = 3) => (count === 9 ? Infinity : count);

interface Result<Item> {
  data?: Item[] | null;
  error?: 'GENERIC_ERROR' | 'NOT_LOGGED_IN' | null;
}

/** What to show below the title: cards, or the reason why there are none. */
export const widgetState = <Item>(
  { data, error }: Result<Item>,
  keepsItems = false,
): 'notSignedIn' | 'failed' | 'empty' | 'cards' => {
  if (error && !(keepsItems && data?.length)) return error === 'NOT_LOGGED_IN' ? 'notSignedIn' : 'failed';
  return data?.length ? 'cards' : 'empty';
};
