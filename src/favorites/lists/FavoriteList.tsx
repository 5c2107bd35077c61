import { View } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useNavigate } from '@/navigation/navigation';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { BottomFloater, FLOATER_HEIGHT } from '@/shared/BottomFloater';
import { ListMessage } from '@/shared/ListMessage';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { SortableList } from '@/shared/SortableList';
import { column } from '@/shared/styleUtil';
import { t } from '@/utils/translate';
import { FavoritesView } from './FavoritesView';
import { listPadding, type ListConfig, type Source } from './listConfig';
import { useListHeader } from './useListHeader';
import { useRefetchOnLogin } from './useRefetchOnLogin';
import { useReordering } from './useReordering';

interface Props<Item> {
  config: ListConfig<Item>;
  source: Source<Item>;
  separateScreen?: boolean;
}

/** A list of favorites, on its own screen or on the first tab. */
export const FavoriteList = <Item extends { id: string }>({
  config,
  source,
  separateScreen = false,
}: Props<Item>) => {
  const { texts, add, renderItem, NotSignedIn } = config;
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const { arranged, isSaving, start, arrange, cancel, save } = useReordering(config, source.items);
  const isArranging = arranged !== undefined;

  useRefetchOnLogin(source.refresh);
  useListHeader({
    texts,
    isArranging,
    hasButtons: isLoggedIn && source.isReady && !source.hasFailed && !isArranging,
    onArrange: start,
    onAdd: () => add(navigate),
  });

  if (!isLoggedIn) {
    return (
      <NonCenteredSceneContainer>
        <View style={column}>
          <NotSignedIn separateScreen={separateScreen} />
        </View>
      </NonCenteredSceneContainer>
    );
  }
  return (
    <NonCenteredSceneContainer>
      <View style={{ flex: 1, marginBottom: isArranging ? FLOATER_HEIGHT : 0 }}>
        {!arranged && (
          <FavoritesView config={config} source={source} separateScreen={separateScreen} onArrange={start} />
        )}
        {arranged?.length === 0 && (
          <View style={listPadding(separateScreen)}>
            <ListMessage message={t(texts.emptied)} />
          </View>
        )}
        {!!arranged?.length && (
          <AccessibilityFocuser style={{ flex: 1 }}>
            <SortableList
              items={arranged}
              onChange={arrange}
              renderItem={(item, moves) => renderItem(item, separateScreen, moves)}
              contentContainerStyle={listPadding(separateScreen)}
            />
          </AccessibilityFocuser>
        )}
      </View>
      <BottomFloater visible={isArranging} saving={isSaving} cancel={cancel} save={() => void save()} />
    </NonCenteredSceneContainer>
  );
};
