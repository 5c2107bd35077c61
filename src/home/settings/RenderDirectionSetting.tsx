import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { Rect, Svg } from '@/shared/vector';
import { t, type TextKey } from '@/utils/translate';
import type { WidgetVisualisation } from '@/widgets/widgetTypes';
import { SettingsSection } from './SettingsSection';

interface Props {
  title: string;
  accessibilityHintHorizontal: string;
  accessibilityHintVertical: string;
  visualisation?: WidgetVisualisation;
  onVisualisationChanged: (visualisation: WidgetVisualisation) => void;
}

const SIZE = 155;

const Option = styled(SafeTouchable)`
  flex: 1;
  align-items: center;
  gap: 8px;
`;

const Frame = styled.View<{ $isSelected: boolean }>`
  width: 100%;
  max-width: ${SIZE}px;
  aspect-ratio: 1;
  border-radius: 8px;
  overflow: hidden;
  border: 3px solid ${({ theme, $isSelected }) => ($isSelected ? theme.card.selectedBorder : 'transparent')};
  background-color: ${({ theme }) => theme.card.background};
`;

type Place = [x: number, y: number];

/** A miniature of the home screen. */
const Drawing = ({ places }: { places: Place[] }) => {
  const theme = useTheme();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 100 100" aria-hidden>
      <Rect x={10} y={14} width={44} height={7} rx={3} fill={theme.font.defaultColor} />
      {places.map(([x, y]) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={80} height={26} rx={4} fill={theme.separator} />
      ))}
      {places.map(([x, y]) => (
        <Rect key={`${x} ${y}`} x={x + 6} y={y + 7} width={16} height={12} rx={3} fill={theme.interaction} />
      ))}
    </Svg>
  );
};

const options: [WidgetVisualisation, TextKey, Place[]][] = [
  [
    'CAROUSEL',
    'widget_settings_layout_horizontal',
    [
      [10, 30],
      [94, 30],
    ],
  ],
  [
    'LIST',
    'widget_settings_layout_vertical',
    [
      [10, 30],
      [10, 60],
      [10, 90],
    ],
  ],
];

/** Chooses whether a widget's cards are side by side or below each other. */
export const RenderDirectionSetting = ({
  title,
  accessibilityHintHorizontal,
  accessibilityHintVertical,
  visualisation = 'CAROUSEL',
  onVisualisationChanged,
}: Props) => (
  <SettingsSection title={title}>
    <View accessibilityRole="radiogroup" style={{ flexDirection: 'row', gap: 16 }}>
      {options.map(([value, caption, places]) => {
        const isSelected = value === visualisation;
        return (
          <Option
            key={value}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            accessibilityLabel={t(caption)}
            accessibilityHint={value === 'LIST' ? accessibilityHintVertical : accessibilityHintHorizontal}
            disableTimeInMs={0}
            onPress={() => onVisualisationChanged(value)}
          >
            <Frame $isSelected={isSelected}>
              <Drawing places={places} />
            </Frame>
            <Text bold={isSelected}>{t(caption)}</Text>
          </Option>
        );
      })}
    </View>
  </SettingsSection>
);
