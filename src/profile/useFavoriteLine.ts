import { AddFavoriteLineGroupDocument, RemoveFavoriteLineGroupDocument } from '@/backend/graphqlOperations';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { useFavoriteChange } from './favorite/useFavoriteChange';
import { useFavoriteToggle } from './favorite/useFavoriteToggle';

const logger = createLogger('useFavoriteLine');

export const useAddFavoriteLineGroup = () => useFavoriteChange(AddFavoriteLineGroupDocument);
export const useRemoveFavoriteLineGroup = () => useFavoriteChange(RemoveFavoriteLineGroupDocument);

/** A line is a favorite in both directions. */
export const useFavoriteLine = (lineGroupId?: string | null) => {
  const { isFavorite, toggle } = useFavoriteToggle('lineGroups', lineGroupId);
  const [addLineGroup, adding] = useAddFavoriteLineGroup();
  const [removeLineGroup, removing] = useRemoveFavoriteLineGroup();

  const onFavoritePress = async (eventName: string, numberPublic: string) => {
    if (lineGroupId?.length !== 4) {
      logger.info('Invalid line group ID:', lineGroupId);
      return;
    }
    void logEvent(eventName, { lineGroupId, numberPublic });
    const line = numberPublic;
    await toggle({
      add: {
        run: () => addLineGroup({ id: lineGroupId }),
        start: t('acc_favorites_add_line_action_start'),
        success: t('acc_favorites_add_line_action_success', { line }),
        fail: t('acc_favorites_add_line_action_fail'),
      },
      remove: {
        run: () => removeLineGroup({ id: lineGroupId }),
        start: t('acc_favorites_delete_line_action_start'),
        success: t('acc_favorites_delete_line_action_success', { line }),
        fail: t('acc_favorites_delete_line_action_fail'),
      },
    });
  };

  return { isFavorite, loading: adding.loading || removing.loading, onFavoritePress };
};
