import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { getAsset } from '@/content/contentfulApi';
import { createLogger } from '@/utils/logger';

const logger = createLogger('TicketComponents');

const PROMOTIONAL_CARD_COLLAPSED_HEIGHT = 125;
const PROMOTIONAL_CARD_EXPANDED_HEIGHT = 67;
/** In points: the part of the image that the card's rounded top covers. */
const COVERED = 8;

/** The address of an image in the content service; undefined until it is loaded. */
export const useBanner = (assetId?: string | null) => {
  const [found, setFound] = useState<{ assetId: string; address: string }>();

  useEffect(() => {
    if (!assetId) return undefined;
    let isGone = false;
    getAsset(assetId)
      .then(address => !isGone && setFound({ assetId, address }))
      .catch((error: unknown) => logger.error('Image error', error));
    return () => {
      isGone = true;
    };
  }, [assetId]);

  return found?.assetId === assetId ? found?.address : undefined;
};

interface Props {
  address: string;
  /** A collapsed card leaves more space for the image. */
  isCollapsed: boolean;
  children: ReactNode;
}

export const PromotionalBanner = ({ address, isCollapsed, children }: Props) => {
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const toValue = isCollapsed ? PROMOTIONAL_CARD_COLLAPSED_HEIGHT : PROMOTIONAL_CARD_EXPANDED_HEIGHT;
    Animated.timing(height, { toValue, duration: 300, useNativeDriver: false }).start();
  }, [height, isCollapsed]);

  return (
    <>
      <Animated.Image
        accessible
        accessibilityRole="image"
        source={{ uri: address }}
        resizeMode="cover"
        style={{
          position: 'absolute',
          top: 0,
          width: '100%',
          height,
          borderTopLeftRadius: 8,
          borderTopRightRadius: 8,
        }}
      />
      <Animated.View
        style={{
          marginTop: height.interpolate({
            inputRange: [0, COVERED, COVERED + 1],
            outputRange: [0, 0, 1],
            extrapolateRight: 'extend',
          }),
        }}
      >
        {children}
      </Animated.View>
    </>
  );
};
