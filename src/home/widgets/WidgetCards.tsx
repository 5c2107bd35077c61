import { useContext, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { column } from '@/shared/styleUtil';
import { useIsWide } from '@/shared/useIsWide';
import type { TextKey } from '@/utils/translate';
import type { WidgetVisualisation } from '@/widgets/widgetTypes';
import { Carousel } from './Carousel';

/** Between the edge of the screen and what a widget shows. */
const EDGE = 16;
/** What the next card shows of itself. */
const GLIMPSE = 24;

/** Whether the cards of a widget can be leafed through. A mouse cannot do that, and a screen reader has no use for it. */
export const useIsCarousel = (visualisation: WidgetVisualisation | undefined, count: number) => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const isWide = useIsWide();
  return visualisation !== 'LIST' && count > 1 && !screenReaderEnabled && !isWide;
};

/** Cards as a widget leafs through them. */
export const CardCarousel = ({ position, children }: { position: TextKey; children: ReactNode }) => {
  const window = useWindowDimensions();
  const width = Math.min(window.width, column.maxWidth);
  return (
    <Carousel
      style={{ width }}
      itemWidth={width - 2 * EDGE - GLIMPSE}
      itemSpacing={EDGE}
      overflowPaddingLeft={EDGE}
      bulletsAccessibilityLabelWithCurrentAndMax={position}
    >
      {children}
    </Carousel>
  );
};
