import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { Dot, EmptyDot } from './dots/Dot';
import { scrollOffset, SLIDING_FROM } from './dots/dotStyle';

interface Props {
  /** Starts at 0. */
  curPage: number;
  maxPage: number;
  activeDotColor: string;
  inactiveDotColor?: string;
  sizeRatio?: number;
  vertical?: boolean;
}

/** One dot per page; if there are many, only those near the current page. */
export const DotContainer = ({
  curPage,
  maxPage,
  activeDotColor,
  inactiveDotColor,
  sizeRatio = 1,
  vertical = false,
}: Props) => {
  const scroll = useRef<ScrollView>(null);
  const ratio = Math.max(1, sizeRatio);
  const offset = scrollOffset(curPage, ratio);
  const scrollTo = (animated: boolean) =>
    scroll.current?.scrollTo({ [vertical ? 'y' : 'x']: offset, animated });

  useEffect(() => {
    scroll.current?.scrollTo({ [vertical ? 'y' : 'x']: offset, animated: true });
  }, [offset, vertical]);

  const dots = Array.from({ length: maxPage }, (_, idx) => (
    <Dot
      key={idx}
      idx={idx}
      curPage={Math.max(0, Math.min(curPage, maxPage - 1))}
      maxPage={maxPage}
      sizeRatio={ratio}
      activeColor={activeDotColor}
      inactiveColor={inactiveDotColor}
    />
  ));
  const direction = vertical ? 'column' : 'row';
  const extent = { [vertical ? 'maxHeight' : 'maxWidth']: 84 * ratio };
  if (maxPage < SLIDING_FROM) {
    return <View style={[{ flexDirection: direction, alignItems: 'center' }, extent]}>{dots}</View>;
  }
  return (
    <View
      style={[{ flexDirection: direction, alignItems: 'center' }, extent]}
      onLayout={() => scrollTo(false)}
    >
      <ScrollView
        ref={scroll}
        horizontal={!vertical}
        scrollEnabled={false}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ alignItems: 'center' }}
      >
        <EmptyDot sizeRatio={ratio} />
        <EmptyDot sizeRatio={ratio} />
        {dots}
        <EmptyDot sizeRatio={ratio} />
        <EmptyDot sizeRatio={ratio} />
      </ScrollView>
    </View>
  );
};
