import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Button } from '@/shared/Button';
import { Refresh } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

interface Props {
  loading: boolean;
  onPressRefresh: () => void;
}

/** Shown below the code, which is also valid without the travel pass. */
export const SubscriptionNotFoundState = ({ loading, onPressRefresh }: Props) => {
  const { text } = useTheme().button.primary;
  return (
    <View style={{ alignItems: 'center', margin: 24, gap: 12 }}>
      <Text bold style={{ textAlign: 'center' }}>
        {t('digital_travel_details_subscription_not_found_title')}
      </Text>
      <Text light style={{ textAlign: 'center' }}>
        {t('digital_travel_details_subscription_not_found_description')}
      </Text>
      <Button
        text={t('digital_travel_details_subscription_not_found_button')}
        icon={<Refresh large tintColor={text} />}
        loading={loading}
        onPress={onPressRefresh}
        style={{ alignSelf: 'stretch', marginTop: 4 }}
      />
    </View>
  );
};
