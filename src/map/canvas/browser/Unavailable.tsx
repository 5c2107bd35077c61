import styled from 'styled-components/native';
import { t } from '@/utils/translate';
import { Button } from '@/shared/Button';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { Text } from '@/shared/Text';

const Place = styled.View`
  flex: 1;
  align-items: center;
  gap: 16px;
  padding: 30% 24px 24px;
  background-color: ${({ theme }) => theme.screen.background};
`;

const canDraw = () => Boolean(document.createElement('canvas').getContext('webgl2'));

/** Shown instead of a map that can't be loaded, at a height that stays visible above a panel. */
export const Unavailable = ({ onRetry }: { onRetry: () => void }) => {
  const canTryAgain = canDraw();
  useRetryOnReconnect(canTryAgain ? onRetry : undefined);
  return (
    <Place>
      <Text style={{ textAlign: 'center' }}>
        {t(canTryAgain ? 'error_description_no_internet' : 'map_not_supported')}
      </Text>
      {canTryAgain && <Button type="secondary" text={t('try_again')} onPress={onRetry} />}
    </Place>
  );
};
