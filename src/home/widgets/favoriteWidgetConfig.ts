import type { ComponentType, ReactElement } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Screens } from '@/navigation/routeNames';
import type { TextKey } from '@/utils/translate';
import type { FavoriteWidgetType, WidgetConfig } from '@/widgets/widgetTypes';

/** What tells the widgets of favorites apart. */
export interface FavoriteWidgetConfig<Item> {
  type: FavoriteWidgetType;
  texts: Record<'title' | 'spokenTitle' | 'position' | 'showAllHint' | 'failed', TextKey>;
  showAllEvent: string;
  list: (typeof Screens)['FAVORITE_STOPS' | 'FAVORITE_LINES' | 'FAVORITE_LOCATIONS' | 'FAVORITE_ROUTES'];
  settings: (typeof Screens)[`${FavoriteWidgetType}_SETTINGS`];
  /** Items of before are worth more than word of an error. */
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

/** How many items a widget shows. */
export const amountOf = (count = 3) => (count === 9 ? Infinity : count);

interface Result<Item> {
  data?: Item[] | null;
  error?: 'GENERIC_ERROR' | 'NOT_LOGGED_IN' | null;
}

/** What stands under the title: cards, or a word on why there are none. */
export const widgetState = <Item>(
  { data, error }: Result<Item>,
  keepsItems = false,
): 'notSignedIn' | 'failed' | 'empty' | 'cards' => {
  if (error && !(keepsItems && data?.length)) return error === 'NOT_LOGGED_IN' ? 'notSignedIn' : 'failed';
  return data?.length ? 'cards' : 'empty';
};
