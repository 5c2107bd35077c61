import { View } from 'react-native';
import styled from 'styled-components/native';
import type { StoredPaymentMethod } from '@/backend/graphqlOperations';
import { ArrowRight } from '@/shared/icons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { SkeletonPlaceholder } from '@/shared/SkeletonPlaceholder';
import { isMagnified } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { BrandPicture } from './BrandPicture';

const PaymentMethodCard = styled(SafeTouchable)`
  flex-flow: row ${isMagnified ? 'wrap' : 'nowrap'};
  align-items: center;
  gap: 12px;
  padding: 12px;
  border: 2px solid ${({ theme }) => theme.paymentMethodOverviewScreen.paymentMethodCard.defaultBorder};
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

interface Props {
  method: StoredPaymentMethod;
  onPress: () => void;
}

export const PaymentMethodRow = ({ method: { brand, brandName, cardNumber }, onPress }: Props) => (
  <PaymentMethodCard accessibilityRole="button" onPress={onPress}>
    <BrandPicture brand={brand} />
    <View style={{ flex: 1, minWidth: 100 }}>
      <Text large light>
        {brandName}
      </Text>
      {cardNumber ? (
        <Text small bold>
          {cardNumber}
        </Text>
      ) : null}
    </View>
    <ArrowRight large />
  </PaymentMethodCard>
);

const Waiting = styled.View`
  padding: 14px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.card.background};
`;

export const PaymentMethodSkeleton = () => (
  <Waiting>
    <SkeletonPlaceholder>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <View style={{ width: 48, height: 48, borderRadius: 8 }} />
        <View style={{ gap: 8 }}>
          <View style={{ width: 120, height: 18, borderRadius: 4 }} />
          <View style={{ width: 80, height: 14, borderRadius: 4 }} />
        </View>
      </View>
    </SkeletonPlaceholder>
  </Waiting>
);
