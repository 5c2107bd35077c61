import { FlatList, View } from 'react-native';
import styled from 'styled-components/native';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { ListMessage } from '@/shared/ListMessage';
import { mapRouteplannerLocationToRouteplannerLocationItemData } from '../routeplannerMappers';
import { RouteplannerLocationItem } from './RouteplannerLocationItem';
import { clearRecents, getRecentLocationsAndRoutes, removeRecentLocation, type RecentEntry } from '../store';
import type { RecentRoute, RouteplannerInputType, RouteplannerLocationItemData } from '../types';
import { RouteplannerRecentRouteItem } from './RouteplannerRecentRouteItem';

interface Props {
  onRecentLocationPressed: (place: RouteplannerLocationItemData) => void;
  onRecentRoutePressed: (route: RecentRoute) => void;
  /** The field that a chosen place is for. */
  currentInputType: RouteplannerInputType;
}

const ClearAll = styled(SafeTouchable)`
  margin: 12px 0;
  padding: 16px;
  align-items: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.button.secondary.background};
`;

const keyOf = ({ type, data }: RecentEntry) => `${type}-${data.id}-${data.createdAt}`;
const Gap = () => <View style={{ height: 12 }} />;
const content = { ...columnWith(24), paddingVertical: 20, paddingHorizontal: 24 };

/** Recent places and routes. */
export const Recents = ({ onRecentLocationPressed, onRecentRoutePressed, currentInputType }: Props) => {
  const recents = useAppSelector(getRecentLocationsAndRoutes);
  const dispatch = useAppDispatch();
  return (
    <FlatList
      data={recents}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={content}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={<ListMessage message={t('routeplanner_empty_autosuggest')} />}
      renderItem={({ item }) =>
        item.type === 'ROUTE' ? (
          <RouteplannerRecentRouteItem data={item.data} onPress={onRecentRoutePressed} />
        ) : (
          <RouteplannerLocationItem
            data={mapRouteplannerLocationToRouteplannerLocationItemData(item.data)}
            inputType={currentInputType}
            marginHorizontal={0}
            onPress={onRecentLocationPressed}
            onRemovePressed={() => dispatch(removeRecentLocation(item.data))}
          />
        )
      }
      ListFooterComponent={
        recents.length > 0 ? (
          <ClearAll
            accessibilityRole="button"
            accessibilityLabel={t('acc_routeplanner_delete_all_recents_label')}
            accessibilityHint={t('acc_routeplanner_delete_all_recents_hint')}
            onPress={() => dispatch(clearRecents())}
          >
            <Text bold color="button.tertiary.text">
              {t('routeplanner_recents_clear_all')}
            </Text>
          </ClearAll>
        ) : null
      }
    />
  );
};
