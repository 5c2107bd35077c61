import { AddFavoriteLineGroupDocument, RemoveFavoriteLineGroupDocument } from '@/backend/graphqlOperations';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { useMarking } from './marking/useMarking';

const logger = createLogger('useFavoriteLine');

/** Whether a line, both directions together, is a favorite, and the press that changes it. */
export const useFavoriteLine = (lineGroupId?: string | null) => {
  const { isFavorite, loading, toggle } = useMarking('lineGroups', lineGroupId);

  const onFavoritePress = async (eventName: string, numberPublic: string) => {
    if (lineGroupId?.length !== 4) {
      logger.info('Invalid line group ID:', lineGroupId);
      return;
    }
    void logEvent(eventName, { lineGroupId, numberPublic });
    const line = numberPublic;
    await toggle(lineGroupId, {
      add: {
        mutation: AddFavoriteLineGroupDocument,
        start: t('acc_favorites_add_line_action_start'),
        success: t('acc_favorites_add_line_action_success', { line }),
        fail: t('acc_favorites_add_line_action_fail'),
      },
      remove: {
        mutation: RemoveFavoriteLineGroupDocument,
        start: t('acc_favorites_delete_line_action_start'),
        success: t('acc_favorites_delete_line_action_success', { line }),
        fail: t('acc_favorites_delete_line_action_fail'),
      },
    });
  };

  return { isFavorite, loading, onFavoritePress };
};
