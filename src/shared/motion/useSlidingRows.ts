import { LayoutAnimation, Platform, type View } from 'react-native';

interface SlidingRows {
  /** The ref for the view of each row. */
  rowRef: (id: string) => ((view: View | null) => void) | undefined;
  /** Called right before the order changes, to animate it. */
  slide: () => void;
}

const rows: SlidingRows = {
  rowRef: () => undefined,
  slide: () => {
    if (Platform.OS === 'ios')
      LayoutAnimation.configureNext(LayoutAnimation.create(300, 'easeInEaseOut', 'scaleXY'));
  },
};

export const useSlidingRows = (_items: readonly unknown[]): SlidingRows => rows;
