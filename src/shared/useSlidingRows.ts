import { LayoutAnimation, Platform } from 'react-native';
import type { SlidingRows } from './motion/types';

const rows: SlidingRows = {
  rowRef: () => undefined,
  slide: () => {
    if (Platform.OS === 'ios')
      LayoutAnimation.configureNext(LayoutAnimation.create(300, 'easeInEaseOut', 'scaleXY'));
  },
};

export const useSlidingRows = (_items: readonly unknown[]): SlidingRows => rows;
