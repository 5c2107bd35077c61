import { ScrollView, View } from 'react-native';
import { LoadMoreButton } from '@/shared/LoadMoreButton';
import { columnWith } from '@/shared/styleUtil';
import { t } from '@/utils/translate';
import { RouteResultLoading } from './RouteResultLoading';

const CARDS = [0, 1, 2, 3, 4, 5];

export const LoadingResults = () => (
  <ScrollView contentContainerStyle={columnWith(24)} accessibilityState={{ busy: true }}>
    <LoadMoreButton title={t('routeplanner_earlier_routes')} icon="up" accessible={false} />
    {CARDS.map(card => (
      <View key={card} style={{ marginBottom: 12 }}>
        <RouteResultLoading isShownInList />
      </View>
    ))}
  </ScrollView>
);
