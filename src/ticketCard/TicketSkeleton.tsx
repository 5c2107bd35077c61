import { View } from 'react-native';
import styled from 'styled-components/native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';
import { TicketSeperatorLine } from './TicketSeperatorLine';

const Card = styled.View`
  width: 100%;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.ticketComponent.default.background};
`;

const ButtonPlace = styled.View`
  height: 48px;
  margin: 8px 16px 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.button.primary.background};
`;

export const TicketSkeleton = ({ showButtonWhileLoading = false }: { showButtonWhileLoading?: boolean }) => (
  <Card>
    <SkeletonPlaceholder>
      <View style={{ padding: 16, paddingBottom: 8 }}>
        <View style={{ height: 25, borderRadius: 4 }} />
      </View>
    </SkeletonPlaceholder>
    <TicketSeperatorLine />
    <SkeletonPlaceholder>
      <View style={{ padding: 16, paddingTop: 8, gap: 16 }}>
        <View style={{ width: '90%', height: 38, borderRadius: 4 }} />
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <View style={{ width: 24, height: 24, borderRadius: 4 }} />
          <View style={{ width: 173, height: 24, borderRadius: 4 }} />
        </View>
      </View>
    </SkeletonPlaceholder>
    {showButtonWhileLoading && <ButtonPlace />}
  </Card>
);
