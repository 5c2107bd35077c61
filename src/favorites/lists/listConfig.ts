import type { DocumentNode } from '@apollo/client/core';
import type { ComponentType, ReactElement } from 'react';
import type { Navigate } from '@/navigation/navigation';
import { getSwitchOffset } from '@/shared/sizes';
import type { Moves } from '@/shared/SortableList';
import { columnWith } from '@/shared/styleUtil';
import type { TextKey } from '@/utils/translate';
import type { ListName } from './fetchFavoriteIds';

/** What tells the lists of favorites apart. */
export interface ListConfig<Item> {
  list: ListName;
  orderMutation: DocumentNode;
  /** Whether items that change or go elsewhere do so here, too, while the list is being arranged. */
  followsProfile?: boolean;
  texts: Record<'add' | 'addHint' | 'reorderHint' | 'emptied' | 'failed', TextKey>;
  add: (navigate: Navigate) => void;
  /** With moves it can be arranged, without them opened. */
  renderItem: (item: Item, separateScreen: boolean, moves?: Moves) => ReactElement;
  /** One for each card that is on its way. */
  placeholders: ReactElement;
  Empty: ComponentType;
  NotSignedIn: ComponentType<{ separateScreen?: boolean }>;
  canPull?: boolean;
}

export interface Source<Item> {
  /** Those known last, also while newer ones are on their way or failed to come. */
  items?: Item[];
  loading: boolean;
  hasFailed: boolean;
  /** Whether enough is known to arrange the list. */
  isReady: boolean;
  refresh: () => Promise<unknown>;
}

/** On the start screen a switch hangs over the upper end. */
export const listPadding = (separateScreen: boolean) => {
  const side = separateScreen ? 16 : 24;
  return {
    ...columnWith(side),
    paddingHorizontal: side,
    paddingTop: separateScreen ? 16 : getSwitchOffset() + 12,
    paddingBottom: side,
  };
};
