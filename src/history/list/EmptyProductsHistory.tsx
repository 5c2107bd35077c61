import { PlainCard } from '@/shared/Card';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

export const EmptyProductsHistory = ({ isFilterEnabled }: { isFilterEnabled: boolean }) => (
  <PlainCard>
    <Text light style={{ textAlign: 'center' }}>
      {t(
        isFilterEnabled
          ? 'products_history_empty_state_with_filter_description'
          : 'products_history_empty_state_description',
      )}
    </Text>
  </PlainCard>
);
