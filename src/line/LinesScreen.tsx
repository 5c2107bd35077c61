import { FlatList } from 'react-native';
import type { ScreenProps } from '@/navigation/navigation';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { LineCard } from '@/signs/LineCard';
import { useOpenLine } from '@/signs/useOpenLine';

/** All lines of a stop, opened from a row with too little room for them. */
export const LinesScreen = ({ route }: ScreenProps<'LinesModal'>) => {
  const openLine = useOpenLine();
  return (
    <NonCenteredSceneContainer>
      <FlatList
        data={route.params.lines}
        keyExtractor={line => line.id}
        contentContainerStyle={{ padding: 16 }}
        renderItem={({ item, index }) =>
          index === 0 ? (
            <AccessibilityFocuser>
              <LineCard line={item} onPress={openLine} />
            </AccessibilityFocuser>
          ) : (
            <LineCard line={item} onPress={openLine} />
          )
        }
      />
    </NonCenteredSceneContainer>
  );
};
