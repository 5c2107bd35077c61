import { NavigationContext } from '@react-navigation/native';
import { useContext, useMemo, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { collapseHeader } from './parts/collapseHeader';
import { HeaderPicture } from './HeaderPicture';
import { BackArrow } from './BackArrow';
import { productsHeaderDimensions } from './productsHeaderDimensions';
import { columnWith, fixedLetters } from './styleUtil';
import { faceOnly } from './Text';

interface Props {
  ref?: Ref<ScrollView>;
  title: string;
  titleFontSize?: number;
  collapsedFontSize?: number;
  /** By default the back button returns to the previous screen. */
  onBack?: () => void;
  children?: ReactNode;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Doesn't stretch short content to the full height. */
  disableContainerStretch?: boolean;
  /** For a custom reading order: the refs of the header and of the content. */
  a11yOrderRefs?: Ref<View>[];
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  onScrollLayout?: (event: LayoutChangeEvent) => void;
}

const { maxHeaderHeight, toolbarHeight, minContentHeight } = productsHeaderDimensions;

const Frame = styled.View`
  flex: 1;
  width: 100%;
`;

const Ground = styled(Animated.View)`
  position: absolute;
  z-index: 1;
  top: 0;
  width: 100%;
  overflow: hidden;
  background-color: ${({ theme }) => theme.coloredHeader.background};
`;

const Header = styled(Animated.View)`
  position: absolute;
  z-index: 1;
  top: 0;
  width: 100%;
`;

const Toolbar = styled.View`
  height: ${toolbarHeight}px;
  padding: 0 8px 5px 20px;
  align-items: flex-start;
  justify-content: flex-end;
`;

const Title = styled(Animated.Text)`
  position: absolute;
  right: 8px;
  color: ${({ theme }) => theme.font.defaultColor};
`;

const BottomLine = styled(Animated.View)`
  position: absolute;
  bottom: 0;
  width: 100%;
  height: 2px;
  background-color: ${({ theme }) => theme.coloredHeader.bottomBorder};
`;

/** A screen whose large title collapses into the toolbar when the content is scrolled. */
export const ProductsHeader = ({
  ref,
  title,
  titleFontSize = 24,
  collapsedFontSize = 21,
  onBack,
  children,
  scrollEnabled,
  style,
  contentContainerStyle,
  disableContainerStretch = false,
  a11yOrderRefs = [],
  onScroll,
  onScrollLayout,
}: Props) => {
  const { family } = useTheme().font;
  const navigation = useContext(NavigationContext);
  const [scroll] = useState(() => new Animated.Value(0));
  const look = useMemo(
    () => collapseHeader(scroll, { title, titleFontSize, collapsedFontSize }),
    [scroll, title, titleFontSize, collapsedFontSize],
  );
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    scroll.setValue(event.nativeEvent.contentOffset.y);
    onScroll?.(event);
  };

  return (
    <Frame style={style}>
      <Ground style={look.picture} pointerEvents="none">
        <HeaderPicture />
      </Ground>
      <Header ref={a11yOrderRefs[0]} style={look.header}>
        <View style={[columnWith(24), { flex: 1 }]}>
          <Toolbar>
            <BackArrow onPress={onBack ?? (() => navigation?.goBack())} />
          </Toolbar>
          <Title
            accessible
            accessibilityRole="header"
            aria-level={1}
            accessibilityLabel={title.toLowerCase()}
            allowFontScaling={false}
            numberOfLines={1}
            style={[faceOnly, fixedLetters, { fontFamily: family.bold }, look.title]}
          >
            {title}
          </Title>
        </View>
        <BottomLine style={look.line} />
      </Header>
      <Animated.ScrollView
        ref={ref}
        keyboardShouldPersistTaps="handled"
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={16}
        onScroll={follow}
        onLayout={onScrollLayout}
        contentContainerStyle={[
          { paddingTop: maxHeaderHeight },
          !disableContainerStretch && { minHeight: minContentHeight },
        ]}
      >
        <View
          ref={a11yOrderRefs[1]}
          style={[columnWith(24), { flex: 1, paddingHorizontal: 24 }, contentContainerStyle]}
        >
          {children}
        </View>
      </Animated.ScrollView>
    </Frame>
  );
};
