import type { TypedDocumentNode } from '@apollo/client/core';
import type { ComponentType, ReactElement } from 'react';
import type { Navigate } from '@/navigation/navigation';
import { getSwitchOffset } from '@/shared/sizes';
import type { Moves } from '@/shared/SortableList';
import { columnWith } from '@/shared/styleUtil';
import type { TextKey } from '@/utils/translate';
import type { ListName } from './fetchFavoriteIds';

/** The differences between the lists of favorites. */
export interface ListConfig<Item> {
  list: ListName;
  orderMutation: TypedDocumentNode<unknown, { ids: string[] }>;
  /** Whether changes of the profile also apply while the list is being sorted. */
  followsProfile?: boolean;
  texts: Record<'add' | 'addHint' | 'reorderHint' | 'emptied' | 'failed', TextKey>;
  add: (navigate: Navigate) => void;
  /** With `moves` the item can be sorted, else it can be opened. */
  renderItem: (item: Item, separateScreen: boolean, moves?: Moves) => ReactElement;
  /** Placeholders for the items. */
  placeholders: ReactElement;
  Empty: ComponentType;
  NotSignedIn: ComponentType<{ separateScreen?: boolean }>;
  canPull?: boolean;
}

export interface Source<Item> {
  /** The last known items, also while loading and after an error. */
  items?: Item[];
  loading: boolean;
  hasFailed: boolean;
  /** Whether the list is complete enough to be sorted. */
  isReady: boolean;
  refresh: () => Promise<unknown>;
}

/** On the first tab a switch covers the upper edge. */
export const listPadding = (separateScreen: boolean) => {
  const side = separateScreen ? 16 : 24;
  return {
    ...columnWith(side),
    paddingHorizontal: side,
    paddingTop: separateScreen ? 16 : getSwitchOffset() + 12,
    paddingBottom: side,
  };
};
