import type { ReactNode } from 'react';
import { Card } from '@/shared/Card';
import { ErrorNotice, type UserFacingError } from '@/shared/ErrorNotice';
import { Text } from '@/shared/Text';
import { t, type TextKey } from '@/utils/translate';

interface Props<Item> {
  items?: Item[] | null;
  isLoading: boolean;
  hasFailed: boolean;
  skeleton: ReactNode;
  /** Shown if the list is empty. */
  empty: TextKey;
  error: UserFacingError;
  errorTitle?: TextKey;
  onTryAgain: () => unknown;
  children: (items: Item[]) => ReactNode;
}

/** A list that is loaded: its placeholder, error, message or items. */
export const Outcome = <Item,>({
  items,
  isLoading,
  hasFailed,
  skeleton,
  empty,
  error,
  errorTitle,
  onTryAgain,
  children,
}: Props<Item>) => {
  if (items?.length) return children(items);
  if (isLoading) return skeleton;
  return (
    <Card style={{ padding: 24 }}>
      {hasFailed ? (
        <ErrorNotice
          fullWidth
          showRetryIcon
          error={error}
          title={errorTitle && t(errorTitle)}
          showIcon={false}
          retry={() => void onTryAgain()}
        />
      ) : (
        <Text style={{ textAlign: 'center' }}>{t(empty)}</Text>
      )}
    </Card>
  );
};
