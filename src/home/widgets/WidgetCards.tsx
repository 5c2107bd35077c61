import { useContext, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { column } from '@/shared/styleUtil';
import { useIsWide } from '@/shared/useIsWide';
import type { TextKey } from '@/utils/translate';
import type { WidgetVisualisation } from '@/widgets/widgetTypes';
import { Carousel } from './Carousel';

/** The horizontal padding of the screen. */
const EDGE = 16;
/** The visible part of the next card. */
const GLIMPSE = 24;

/** Whether to use a carousel: not in browsers with a mouse, and not with a screen reader. */
export const useIsCarousel = (visualisation: WidgetVisualisation | undefined, count: number) => {
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const isWide = useIsWide();
  return visualisation !== 'LIST' && count > 1 && !screenReaderEnabled && !isWide;
};

/** A carousel with the size of a widget's cards. It extends to the window's edges, so that no card is cut before them. */
export const CardCarousel = ({ position, children }: { position: TextKey; children: ReactNode }) => {
  const window = useWindowDimensions();
  const width = Math.min(window.width, column.maxWidth);
  return (
    <Carousel
      style={{ width: window.width }}
      itemWidth={width - 2 * EDGE - GLIMPSE}
      itemSpacing={EDGE}
      overflowPaddingLeft={(window.width - width) / 2 + EDGE}
      bulletsAccessibilityLabelWithCurrentAndMax={position}
    >
      {children}
    </Carousel>
  );
};
