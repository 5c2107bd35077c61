import { View } from 'react-native';
import styled from 'styled-components/native';
import { SkeletonPlaceholder } from './SkeletonPlaceholder';

/** Common styles of the home screen's widgets. */
export const WidgetStyles = {
  Container: styled.View`
    gap: 8px;
    padding: 8px;
    border-radius: 8px;
  `,
  TitleBar: styled.View`
    flex-flow: row wrap;
    row-gap: 8px;
    align-items: center;
  `,
  /** Fills the remaining space of a title bar. */
  BarFiller: styled.View`
    flex: 1;
  `,
};

/** Placeholder for a widget's title. */
export const TitleLoadingSkeleton = () => (
  <SkeletonPlaceholder>
    <View style={{ width: '90%', flexDirection: 'row' }}>
      <View style={{ width: 175, height: 24, borderRadius: 4 }} />
    </View>
  </SkeletonPlaceholder>
);
