import { AddFavoriteStopDocument, RemoveFavoriteStopDocument, type Stop } from '@/backend/graphqlOperations';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { useFavoriteChange } from './favorite/useFavoriteChange';
import { useFavoriteToggle } from './favorite/useFavoriteToggle';

export const useAddFavoriteStop = () => useFavoriteChange(AddFavoriteStopDocument);
export const useRemoveFavoriteStop = () => useFavoriteChange(RemoveFavoriteStopDocument);

/** Whether the stop is a favorite, and the press that changes it, after a login if necessary. */
export const useFavoriteStop = (stopId: string) => {
  const { isFavorite, toggle } = useFavoriteToggle('stops', stopId);
  const [addStop, adding] = useAddFavoriteStop();
  const [removeStop, removing] = useRemoveFavoriteStop();

  const onFavoritePress = async (stop: Pick<Stop, 'id' | 'name'> | null | undefined, eventName: string) => {
    if (!stop) return;
    void logEvent(eventName, { stopId });
    const stopDescription = stop.name ?? '';
    await toggle({
      add: {
        run: () => addStop({ id: stop.id }),
        start: t('acc_favorites_add_action_start'),
        success: t('acc_favorites_add_action_success', { stopDescription }),
        fail: t('acc_favorites_add_action_fail'),
      },
      remove: {
        run: () => removeStop({ id: stop.id }),
        start: t('acc_favorites_delete_action_start'),
        success: t('acc_favorites_delete_action_success', { stopDescription }),
        fail: t('acc_favorites_delete_action_fail'),
      },
    });
  };

  return { isFavorite, loading: adding.loading || removing.loading, onFavoritePress };
};
