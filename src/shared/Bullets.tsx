import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { t, type TextKey } from '@/utils/translate';
import { DotContainer } from './PaginationDots';
import { Text } from './Text';

interface Props {
  /** Starts at 0. */
  index: number;
  max: number;
  accessibilityLabelWithCurrentAndMax: TextKey;
  showBadge?: boolean;
  style?: StyleProp<ViewStyle>;
}

const Indicator = styled.View`
  min-height: 15px;
  align-items: center;
  justify-content: center;
`;

const Badge = styled.View`
  padding: 4px;
  margin-bottom: 4px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.carouselModal.background};
`;

const Row = styled.View`
  flex-direction: row;
`;

const Circle = styled.View`
  width: 8px;
  height: 8px;
  margin: 0 4px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.separator};
`;

/** The page indicator of a carousel. */
export const Bullets = ({
  index,
  max,
  accessibilityLabelWithCurrentAndMax,
  showBadge = false,
  style,
}: Props) => {
  const { carouselModal, separator } = useTheme();
  const label = t(accessibilityLabelWithCurrentAndMax, { currentIndex: index + 1, maxNumberOfItems: max });
  return (
    <Indicator accessible role="img" accessibilityLabel={label} style={style}>
      {showBadge && (
        <Badge>
          <Text mini>{`${index + 1}/${max}`}</Text>
        </Badge>
      )}
      <DotContainer
        curPage={index}
        maxPage={max}
        activeDotColor={carouselModal.bulletColor}
        inactiveDotColor={separator}
      />
    </Indicator>
  );
};

export const BulletsSkeleton = () => (
  <Indicator>
    <Row>
      <Circle />
      <Circle />
      <Circle />
    </Row>
  </Indicator>
);
