import { LayoutAnimation, Platform, type View } from 'react-native';

interface SlidingRows {
  /** For the view of each row. */
  rowRef: (id: string) => ((view: View | null) => void) | undefined;
  /** Called right before the rows change places: they slide there. */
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
