import { Button } from '@/shared/Button';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { t } from '@/utils/translate';
import { SearchNotice } from './SearchNotice';

export const SearchErrorState = ({ refresh }: { refresh: () => void }) => {
  useRetryOnReconnect(refresh);
  return (
    <SearchNotice picture="sleepingBus" text={t('search_error')}>
      <Button
        text={t('try_again')}
        accessibilityLabel={t('acc_search_retry_button_label')}
        accessibilityHint={t('acc_search_retry_button_hint')}
        onPress={refresh}
        style={{ width: '100%' }}
      />
    </SearchNotice>
  );
};
