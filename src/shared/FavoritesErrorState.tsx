import { useTheme } from 'styled-components/native';
import { Button } from './Button';
import { Card } from './Card';
import { Refresh } from './icons';
import { Text } from './Text';
import { useNetworkInfo } from './useNetworkInfo';
import { useRetryOnReconnect } from './useRetryOnReconnect';
import { t } from '@/utils/translate';

interface Props {
  /** The error message; replaced by another one while the phone is offline. */
  text: string;
  buttonText?: string;
  /** The refresh icon on the button; false if the button doesn't retry. */
  showIcon?: boolean;
  onPress?: () => void;
  bottomMargin?: number;
}

/** Shown when favorites couldn't be loaded. */
export const FavoritesErrorState = ({
  text,
  buttonText,
  showIcon = true,
  onPress,
  bottomMargin = 12,
}: Props) => {
  const theme = useTheme();
  const { isConnected } = useNetworkInfo();
  useRetryOnReconnect(showIcon ? onPress : undefined);
  return (
    <Card accessibilityRole="alert" style={{ gap: 12, marginBottom: bottomMargin, padding: 16 }}>
      <Text style={{ textAlign: 'center' }}>{isConnected ? text : t('error_description_no_internet')}</Text>
      {onPress && (
        <Button
          text={buttonText || t('favorite_stops_error_cta')}
          accessibilityHint={showIcon ? t('acc_favorite_stops_try_again_button_hint') : undefined}
          icon={showIcon ? <Refresh large tintColor={theme.button.primary.text} /> : undefined}
          onPress={onPress}
        />
      )}
    </Card>
  );
};
