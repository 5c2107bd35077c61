import type { ReactNode } from 'react';
import { ScrollView, type FlexAlignType, type ScrollViewProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { RefreshControl } from '@/device/refreshControl';
import { isIPhoneX } from '@/store/deviceInfo';

interface Props extends Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> {
  children?: ReactNode;
  transparent?: boolean;
  noTopPadding?: boolean;
  containerAlignment?: FlexAlignType;
  containerHorizontalMargin?: number;
  swipeToRefresh?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
}

const Scroll = styled(ScrollView)<{ $transparent: boolean }>`
  flex: 1;
  width: 100%;
  background-color: ${({ theme, $transparent }) => ($transparent ? 'transparent' : theme.screen.background)};
`;

export const Content = ({
  children,
  transparent = false,
  noTopPadding = false,
  containerAlignment = 'center',
  containerHorizontalMargin,
  keyboardShouldPersistTaps,
  swipeToRefresh = false,
  refreshing = false,
  onRefresh,
}: Props) => {
  const theme = useTheme();
  const control = (
    <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={theme.refreshControl.text} />
  );
  return (
    <Scroll
      $transparent={transparent}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      refreshControl={swipeToRefresh ? control : undefined}
      contentContainerStyle={[
        {
          alignItems: containerAlignment,
          paddingTop: noTopPadding ? 0 : 18,
          paddingBottom: isIPhoneX() ? 32 : 18,
        },
        containerHorizontalMargin ? { marginHorizontal: containerHorizontalMargin } : { width: '100%' },
      ]}
    >
      {children}
    </Scroll>
  );
};
