import { View } from 'react-native';
import styled from 'styled-components/native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';

const Card = styled.View`
  width: 100%;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const shape = (width: number | undefined, height = 24) => (
  <View style={{ width, height, flex: width ? undefined : 1, borderRadius: 5 }} />
);

const line = (
  <Row>
    {shape(35)}
    {shape(undefined)}
    {shape(24)}
  </Row>
);

export const FavoriteLineSkeleton = () => (
  <Card accessible>
    <SkeletonPlaceholder>
      {line}
      <View style={{ height: 1, marginVertical: 16 }} />
      {line}
    </SkeletonPlaceholder>
  </Card>
);

export const FavoriteLocationSkeleton = () => (
  <Card accessible>
    <SkeletonPlaceholder>
      <Row>
        {shape(24)}
        {shape(undefined, 36)}
        {shape(24)}
      </Row>
    </SkeletonPlaceholder>
  </Card>
);

export const FavoriteRouteSkeleton = () => (
  <Card accessible style={{ marginBottom: 12 }}>
    <SkeletonPlaceholder>
      <Row>
        {shape(24)}
        {shape(100)}
      </Row>
      <Row style={{ marginTop: 8 }}>
        {shape(24)}
        {shape(180)}
      </Row>
      <View style={{ height: 1, marginVertical: 8 }} />
      <Row>
        {shape(100)}
        {shape(24)}
        {shape(24)}
        {shape(24)}
        {shape(24)}
      </Row>
    </SkeletonPlaceholder>
  </Card>
);
