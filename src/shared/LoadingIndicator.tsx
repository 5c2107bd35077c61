import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';

type Props = Pick<ActivityIndicatorProps, 'style'> & { color?: string; size?: number };

export const LoadingIndicator = ({ color, size = 28, style }: Props) => {
  const theme = useTheme();
  return (
    <ActivityIndicator
      accessibilityLabel={t('acc_search_result_loading_hint')}
      color={color ?? theme.font.defaultColor}
      size={size}
      style={style}
    />
  );
};
