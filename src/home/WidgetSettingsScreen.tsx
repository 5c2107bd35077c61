import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useNavigate, type ScreenProps } from '@/navigation/navigation';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { Button } from '@/shared/Button';
import { Add } from '@/shared/moreIcons';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Slider } from '@/shared/Slider';
import { columnWith } from '@/shared/styleUtil';
import { useAppDispatch } from '@/store/hooks';
import { t } from '@/utils/translate';
import { widgetsActions } from '@/widgets/store';
import { useSyncAtOpening } from '@/widgets/SyncEffect';
import { countFieldOf, isFavoriteWidget, type WidgetConfig } from '@/widgets/widgetTypes';
import { ManageRow } from './settings/ManageRow';
import { widgetSettings } from './settings/widgetSettings';
import { RenderDirectionSetting } from './settings/RenderDirectionSetting';
import { SettingsSection } from './settings/SettingsSection';

/** The default number of items. */
const USUAL = 5;

type Props = ScreenProps<'FavoriteStopsWidgetSettings'>;

/**
 * The settings of a widget. For an existing widget changes are applied at once; a new one is added by the button at
 * the end.
 */
export const WidgetSettingsScreen = ({ route, navigation }: Props) => {
  const { create, layout, favorites } = widgetSettings[route.name]!;
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const isNew = !route.params?.config;
  const [config, setConfig] = useState(() => route.params?.config ?? create());
  useSyncAtOpening();
  const count = isFavoriteWidget(config.type) ? countFieldOf[config.type] : undefined;

  const change = (changes: Partial<WidgetConfig>) => {
    setConfig({ ...config, ...changes });
    // Not the other fields, which another phone may have changed meanwhile.
    if (!isNew) dispatch(widgetsActions.updateWidget({ id: config.id, type: config.type, ...changes }));
  };
  const add = () => {
    dispatch(widgetsActions.createWidget({ config }));
    navigation.goBack();
  };

  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={[columnWith(16), { flexGrow: 1, padding: 16, gap: 24 }]}>
        <AccessibilityFocuser>
          <RenderDirectionSetting
            title={t(layout.title)}
            accessibilityHintHorizontal={t(layout.horizontalHint)}
            accessibilityHintVertical={t(layout.verticalHint)}
            visualisation={config.visualisation}
            onVisualisationChanged={visualisation => change({ visualisation })}
          />
        </AccessibilityFocuser>
        {favorites && count && (
          <SettingsSection title={t(favorites.amount.title)}>
            <Slider
              steps={['1', '2', '3', '4', '5', '6', '7', '8', t('all')]}
              value={(config[count] ?? USUAL) - 1}
              onSlideComplete={index => change({ [count]: index + 1 })}
              accessibility={favorites.amount}
            />
          </SettingsSection>
        )}
        {favorites && !isNew && (
          <SettingsSection title={t(favorites.section)}>
            <ManageRow text={t(favorites.manage)} onPress={() => navigate(favorites.list)} />
          </SettingsSection>
        )}
        {isNew && (
          <View style={{ flexGrow: 1, justifyContent: 'flex-end' }}>
            <Button
              text={t('widget_empty_state_button')}
              accessibilityHint={t('acc_add_widget_hint')}
              icon={<Add large tintColor={theme.button.primary.text} />}
              onPress={add}
            />
          </View>
        )}
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
