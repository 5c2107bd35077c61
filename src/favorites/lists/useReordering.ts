import { useState } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useIsFocused } from '@/navigation/useIsFocused';
import { showSnackbarMessage } from '@/notifications/showSnackbarMessage';
import { changeFavorites } from '@/profile/changeFavorites';
import { useHiddenTabBar } from '@/shared/useHiddenTabBar';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { fetchFavoriteIds } from './fetchFavoriteIds';
import type { ListConfig } from './listConfig';
import { orderToSave } from './order';

const logger = createLogger('favorites');

interface Draft<Item> {
  seen: string[];
  items: Item[];
}

/** The state of sorting a list. Changes are only saved at the end. The tab bar is hidden meanwhile. */
export const useReordering = <Item extends { id: string }>(
  { list, orderMutation, followsProfile = false }: ListConfig<Item>,
  items?: Item[],
) => {
  const isLoggedIn = useLoggedIn();
  const isFocused = useIsFocused();
  const { isConnected } = useNetworkInfo();
  const [draft, setDraft] = useState<Draft<Item>>();
  const [isSaving, setSaving] = useState(false);
  const cancel = () => setDraft(undefined);
  useHiddenTabBar(Boolean(draft), cancel);
  // When a link opens another screen, sorting ends, since the tab bar is needed there.
  if (draft && !(isLoggedIn && isFocused)) cancel();

  const arranged =
    draft && followsProfile && items
      ? draft.items.flatMap(({ id }) => items.find(item => item.id === id) ?? [])
      : draft?.items;

  const save = async () => {
    if (!draft || !arranged) return;
    setSaving(true);
    try {
      const newest = await fetchFavoriteIds(list);
      const ids = orderToSave({ arranged: arranged.map(({ id }) => id), seen: draft.seen, newest });
      await changeFavorites(orderMutation, { ids });
      // If the traveller has continued sorting during the request, the changes still have to be saved.
      setDraft(current => (current === draft ? undefined : current));
    } catch (error) {
      logger.warn('The new order could not be saved', error);
      showSnackbarMessage(t(isConnected ? 'error_description_unknown' : 'error_description_no_internet'));
    } finally {
      setSaving(false);
    }
  };

  return {
    /** Undefined unless the list is being sorted. */
    arranged,
    isSaving,
    start: () => setDraft({ seen: (items ?? []).map(({ id }) => id), items: items ?? [] }),
    arrange: (next: Item[]) => setDraft(before => before && { ...before, items: next }),
    cancel,
    save,
  };
};
