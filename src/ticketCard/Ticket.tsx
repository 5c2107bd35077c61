import { useContext, type ReactNode } from 'react';
import { Platform, View } from 'react-native';
import styled from 'styled-components/native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { CardContext } from './parts/CardContext';
import { FakeCards } from './parts/FakeCards';
import { ticketParts } from './parts/ticketParts';
import { PromotionalBanner, useBanner } from './parts/PromotionalBanner';

const isBrowser = Platform.OS === 'web';

/** A card that can be pressed needs a name, else neither keyboard nor screen reader reach it in a browser. */
type Press =
  | {
      /** The label of the card's title, which is the button in a browser. Null if the card contains such a control. */
      name: string | null;
      /** Not used with a screen reader, which needs to reach the controls inside the card. */
      onPress?: () => void;
    }
  | { name?: undefined; onPress?: undefined };

type Props = Press & {
  /** The id of an image in the content service, shown above the card. */
  bannerImageAssetId?: string | null;
  /** The number of rides left, shown as a stack of cards. */
  nbOfCardsInBackground?: number;
  expired?: boolean;
  isCollapsed?: boolean;
  children?: ReactNode;
};

const ProductCardContainer = styled.View<{ $expired: boolean; $isCollapsed: boolean }>`
  width: 100%;
  border-radius: 12px;
  background-color: ${({ theme, $expired }) =>
    theme.ticketComponent[$expired ? 'expired' : 'default'].background};
  padding-top: 12px;
  padding-bottom: ${({ $expired, $isCollapsed }) => ($isCollapsed ? 0 : $expired ? 2 : 16)}px;
`;

/** The common card of all tickets. Its parts are shown in the given order. */
const Card = ({
  bannerImageAssetId,
  nbOfCardsInBackground = 0,
  name,
  onPress,
  expired = false,
  isCollapsed = false,
  children,
}: Props) => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const address = useBanner(bannerImageAssetId);
  const card = (
    <ProductCardContainer $expired={expired} $isCollapsed={isCollapsed}>
      <CardContext
        value={isBrowser && name && onPress ? { name, isExpanded: !isCollapsed, onPress } : undefined}
      >
        {children}
      </CardContext>
    </ProductCardContainer>
  );
  const pressable =
    onPress && !screenReaderEnabled ? (
      <SafeTouchable activeOpacity={1} tabIndex={isBrowser ? -1 : undefined} onPress={onPress}>
        {card}
      </SafeTouchable>
    ) : (
      card
    );
  return (
    <View style={{ width: '100%' }}>
      {address ? (
        <PromotionalBanner address={address} isCollapsed={isCollapsed}>
          {pressable}
        </PromotionalBanner>
      ) : (
        <>
          {nbOfCardsInBackground > 0 && <FakeCards balance={nbOfCardsInBackground} />}
          {pressable}
        </>
      )}
    </View>
  );
};

export const Ticket = Object.assign(Card, ticketParts);
