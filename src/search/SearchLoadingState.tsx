import { View } from 'react-native';
import { asOneElement } from '@/shared/accessibilityProps';
import { StopSkeleton } from '@/signs/StopSkeleton';
import { t } from '@/utils/translate';

/** Placeholder for search results. */
export const SearchLoadingState = () => (
  <View {...asOneElement(t('acc_search_result_loading_label'), t('acc_search_result_loading_hint'))}>
    {Array.from({ length: 5 }, (_, index) => (
      <StopSkeleton key={index} />
    ))}
  </View>
);
