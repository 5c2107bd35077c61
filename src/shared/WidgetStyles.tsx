import { View } from 'react-native';
import styled from 'styled-components/native';
import { SkeletonPlaceholder } from './SkeletonPlaceholder';

/** What all widgets of the home screen are framed with. */
export const WidgetStyles = {
  Container: styled.View`
    gap: 8px;
    padding: 8px;
    border-radius: 8px;
  `,
  TitleBar: styled.View`
    flex-flow: row wrap;
    align-items: center;
  `,
  /** Takes the free room of a title bar. */
  BarFiller: styled.View`
    flex: 1;
  `,
};

/** Stands for the title of a widget that is still loading. */
export const TitleLoadingSkeleton = () => (
  <SkeletonPlaceholder>
    <View style={{ width: '90%', flexDirection: 'row' }}>
      <View style={{ width: 175, height: 24, borderRadius: 4 }} />
    </View>
  </SkeletonPlaceholder>
);
