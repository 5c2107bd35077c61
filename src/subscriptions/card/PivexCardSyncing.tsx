import { View } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useSubscriptionsByCardLazyQuery } from '@/backend/graphqlOperations';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { useInterval } from '@/shared/sharedHooks';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

const POLL = 15_000;

/** Polls the travel passes of a new card until they are known. The answer updates the cache. */
export const PivexCardSyncing = () => {
  const isLoggedIn = useLoggedIn();
  const [ask] = useSubscriptionsByCardLazyQuery({ fetchPolicy: 'network-only' });
  useInterval(() => {
    // Errors are ignored, since the next request follows soon.
    if (isLoggedIn) ask().catch(() => undefined);
  }, POLL);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 }}>
      <View style={{ flex: 1 }}>
        <Text bold>{t('pivex_card_syncing_title')}</Text>
        <Text small light>
          {t('pivex_card_syncing_description')}
        </Text>
      </View>
      <LoadingIndicator />
    </View>
  );
};
