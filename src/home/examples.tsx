import { View } from 'react-native';
import type { Example } from '@/shared/Gallery';
import { Text } from '@/shared/Text';
import { Carousel } from './widgets/Carousel';
import { WidgetCard } from './edit/WidgetCard';
import { HomeScreenEmpty } from './content/HomeScreenEmpty';
import { RenderDirectionSetting } from './settings/RenderDirectionSetting';
import { WidgetSuggestionBanner } from './suggestions/WidgetSuggestionBanner';
import {
  getDefaultFavoriteLinesConfig,
  getDefaultNearbyStopsWidgetConfig,
  getDefaultTicketsConfig,
} from './widgets/widgetConfigHelpers';
import { GenericWidgetSkeleton } from './widgets/GenericWidget';

const nothing = () => undefined;
const cards = ['First', 'Second', 'Third'].map(name => (
  <View key={name} style={{ width: '100%', padding: 24, borderRadius: 8, backgroundColor: '#ffd80055' }}>
    <Text>{name}</Text>
  </View>
));

const direction = (visualisation?: 'LIST') => (
  <RenderDirectionSetting
    title="Display stops"
    accessibilityHintHorizontal=""
    accessibilityHintVertical=""
    visualisation={visualisation}
    onVisualisationChanged={nothing}
  />
);

export const homeExamples: Example[] = [
  {
    name: 'Carousel',
    states: {
      'with its position': (
        <Carousel
          itemWidth={220}
          itemSpacing={16}
          bulletsAccessibilityLabelWithCurrentAndMax="acc_favorite_stop_widget_horizontal_carousel_index"
        >
          {cards}
        </Carousel>
      ),
    },
  },
  {
    name: 'GenericWidgetSkeleton',
    states: {
      'side by side': <GenericWidgetSkeleton config={getDefaultFavoriteLinesConfig()} />,
      'in a list': <GenericWidgetSkeleton config={getDefaultNearbyStopsWidgetConfig()} />,
      tickets: <GenericWidgetSkeleton config={getDefaultTicketsConfig()} />,
    },
  },
  {
    name: 'WidgetCard',
    states: {
      'on the home screen': (
        <WidgetCard
          type="FAVORITE_STOPS_WIDGET"
          onIncrement={nothing}
          onDecrement={nothing}
          onEditWidget={nothing}
          onRemoveWidget={nothing}
        />
      ),
      'to be added': <WidgetCard type="TICKETS_WIDGET" onAddWidget={nothing} />,
    },
  },
  { name: 'RenderDirectionSetting', states: { horizontal: direction(), vertical: direction('LIST') } },
  { name: 'HomeScreenEmpty', states: { usual: <HomeScreenEmpty /> } },
  {
    name: 'WidgetSuggestionBanner',
    states: {
      usual: (
        <WidgetSuggestionBanner
          title="Always have your tickets at hand?"
          message="Add the widget and find your tickets straight on your home screen."
          onAddPressed={nothing}
          onClosePressed={nothing}
        />
      ),
    },
  },
];
