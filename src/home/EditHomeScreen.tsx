import { useEffect, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { useLoggedIn } from '@/account/keychain';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { ListMessage } from '@/shared/ListMessage';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { SortableList } from '@/shared/SortableList';
import { column, columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/storeRef';
import { useSlidingRows } from '@/shared/useSlidingRows';
import { t } from '@/utils/translate';
import { applyChanges } from '@/widgets/applyChanges';
import { widgetsActions, widgetsSelectors } from '@/widgets/store';
import { useSyncAtOpening } from '@/widgets/SyncEffect';
import type { WidgetConfig, WidgetType } from '@/widgets/widgetTypes';
import { HomeScreenBetaBanner } from './edit/HomeScreenBetaBanner';
import { hasSettings, openNewWidget, openSettings } from './edit/widgetNavigation';
import { WidgetCard } from './edit/WidgetCard';
import { useWidgetTypes } from './widgets/useWidgetTypes';
import { createWidgetOfType } from './widgets/widgetConfigHelpers';

const Heading = styled.View`
  gap: 4px;
  padding: 24px 16px 12px;
`;

const { getWidgetConfigsRaw } = widgetsSelectors;

/** Lets the traveller add, remove and sort widgets. Changes are applied at once. */
export const EditHomeScreen = ({ navigation }: ScreenProps<'EditHomeScreen'>) => {
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const types = useWidgetTypes();
  const stored = useAppSelector(getWidgetConfigsRaw);
  const [isHeld, setHeld] = useState(false);
  // Memoised, since a new array would end a drag.
  const latest = useMemo(() => stored?.filter(({ type }) => types.includes(type)) ?? [], [stored, types]);
  const [active, setActive] = useState(latest);
  // So would the account's list, which therefore waits until the widget is dropped.
  if (!isHeld && active !== latest) setActive(latest);
  const rows = useSlidingRows(active);
  const [removed, setRemoved] = useState<WidgetConfig>();
  const addable = types.filter(type => !stored?.some(widget => widget.type === type));

  useEffect(() => {
    if (!isLoggedIn) navigation.goBack();
  }, [isLoggedIn, navigation]);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [isHeld, navigation]);
  useSyncAtOpening();

  const add = (type: WidgetType) => {
    if (hasSettings(type)) return openNewWidget(navigate, type);
    rows.slide();
    dispatch(widgetsActions.createWidget({ config: createWidgetOfType(type) }));
  };

  const remove = (widget: WidgetConfig) => {
    rows.slide();
    setRemoved(widget);
    dispatch(widgetsActions.deleteWidget(widget.id));
  };

  return (
    <NonCenteredSceneContainer>
      <ScrollView scrollEnabled={!isHeld} contentContainerStyle={[columnWith(16), { paddingBottom: 16 }]}>
        <View style={column}>
          <HomeScreenBetaBanner />
        </View>
        <Heading>
          <Text large bold accessibilityRole="header">
            {t('edit_homescreen_active_widgets')}
          </Text>
          <Text light>{t('edit_homescreen_active_widgets_hint')}</Text>
        </Heading>
        {active.length ? (
          <SortableList
            isNested
            items={active}
            rows={rows}
            onHold={setHeld}
            contentContainerStyle={{ paddingRight: 16 }}
            // The stored list also has widgets that aren't shown here.
            onChange={items => {
              const all = getWidgetConfigsRaw(getState()) ?? [];
              dispatch(widgetsActions.setWidgets(applyChanges(active, items, all)));
            }}
            renderItem={(config, { onIncrement, onDecrement }) => {
              const { type } = config;
              return (
                <WidgetCard
                  type={type}
                  onIncrement={onIncrement}
                  onDecrement={onDecrement}
                  onEditWidget={hasSettings(type) ? () => openSettings(navigate, type, config) : undefined}
                  onRemoveWidget={() => remove(config)}
                />
              );
            }}
          />
        ) : (
          <ListMessage marginHorizontal={16} message={t('edit_homescreen_active_widgets_empty')} />
        )}
        <Heading ref={rows.rowRef('addable')}>
          <Text large bold accessibilityRole="header">
            {t('edit_homescreen_addable_widgets')}
          </Text>
        </Heading>
        {addable.length ? (
          <View style={{ paddingHorizontal: 16 }}>
            {addable.map(type => (
              // A removed widget slides here from its old place.
              <View key={type} ref={rows.rowRef(type === removed?.type ? removed.id : type)}>
                <WidgetCard type={type} onAddWidget={() => add(type)} />
              </View>
            ))}
          </View>
        ) : (
          <ListMessage marginHorizontal={16} message={t('edit_homescreen_addable_widgets_empty')} />
        )}
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
