import { View } from 'react-native';
import styled from 'styled-components/native';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';
import { TicketSeperatorLine } from '@/ticketCard/TicketSeperatorLine';

const Frame = styled.View`
  border-radius: 8px;
  background-color: ${({ theme }) => theme.skeleton.background};
`;

const ButtonPlace = styled.View`
  height: 48px;
  border-bottom-left-radius: 8px;
  border-bottom-right-radius: 8px;
  background-color: ${({ theme }) => theme.skeleton.highlight};
`;

const bar = (width: number) => ({ width, height: 24, borderRadius: 4 });
const row = { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40 } as const;

export const SubscriptionCardSkeleton = () => (
  <Frame>
    <SkeletonPlaceholder>
      <View style={{ padding: 16, paddingBottom: 8 }}>
        <View style={{ height: 25, borderRadius: 4 }} />
      </View>
    </SkeletonPlaceholder>
    <TicketSeperatorLine />
    <SkeletonPlaceholder>
      <View style={{ padding: 16, paddingTop: 8, gap: 16 }}>
        <View style={row}>
          <View style={bar(24)} />
          <View style={bar(173)} />
        </View>
        <View style={row}>
          <View style={bar(24)} />
          <View style={bar(173)} />
        </View>
      </View>
    </SkeletonPlaceholder>
    <ButtonPlace />
  </Frame>
);
