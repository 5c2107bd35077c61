import { View } from 'react-native';
import styled from 'styled-components/native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

interface Props {
  /** The first row of a list that overlaps the planner's header. */
  isFirst?: boolean;
  marginHorizontal?: number;
}

const Band = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  height: 28px;
  background-color: ${({ theme }) => theme.routeplanner.header.background};
`;

const Card = styled.View`
  height: 56px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const row = { flexDirection: 'row', gap: 12 } as const;
const box = { width: 24, height: 24, borderRadius: 4 };

/** Placeholder for a place. */
export const RouteplannerLocationItemLoading = ({ isFirst = false, marginHorizontal = 24 }: Props) => (
  <View>
    {isFirst && <Band />}
    <Card style={{ marginHorizontal }}>
      <SkeletonPlaceholder>
        <View style={row}>
          <View style={box} />
          <View style={{ ...box, flex: 1 }} />
          <View style={box} />
        </View>
      </SkeletonPlaceholder>
    </Card>
  </View>
);
