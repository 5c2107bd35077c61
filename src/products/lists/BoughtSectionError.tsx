import { Button } from '@/shared/Button';
import { Markdown } from '@/shared/Markdown';
import { EmptyCard } from '@/ticketCard/EmptyCard';
import { t } from '@/utils/translate';

interface Props {
  isLoading: boolean;
  onRetry: () => void;
}

/** Shown when the tickets couldn't be loaded. */
export const BoughtSectionError = ({ isLoading, onRetry }: Props) => (
  <EmptyCard text={t('bought_products_both_backend_error')}>
    <Button text={t('try_again')} loading={isLoading} onPress={onRetry} />
    <Markdown
      light
      color="boughtProductsError.text"
      content={t('bought_products_both_backend_error_extra_information')}
    />
  </EmptyCard>
);
