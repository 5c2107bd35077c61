import { View } from 'react-native';
import styled from 'styled-components/native';
import { tabStop } from '@/device/arrowKeys';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { isMagnified } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { isIOS } from '@/store/deviceInfo';
import { t } from '@/utils/translate';
import { TabIcon, type TabIconName } from './TabIcon';
import { memoised } from '@/shared/memoised';
import { useIsWide } from '@/shared/useIsWide';

export interface TabButtonProps {
  title: string;
  icon: TabIconName;
  isFocused: boolean;
  tabIndex: number;
  tabCount: number;
  routeKey: string;
  onPress: (routeKey: string) => void;
  onLongPress: (routeKey: string) => void;
  /** The number in the badge; not shown while there is a dot. */
  bubbleCounter?: number;
  bubbleActive?: boolean;
  accessibilityHint?: string;
  accessibilityHintiOS?: string;
}

const Container = styled(SafeTouchable)<{ $focused: boolean; $isWide: boolean }>`
  align-items: center;
  justify-content: center;
  gap: 2px;
  ${({ $isWide }) => ($isWide ? 'height: 64px; border-left-width: 4px;' : 'flex: 1; border-top-width: 2px;')}
  border-color: ${({ theme, $focused, $isWide }) => {
    if ($focused) return theme.tabBar.tab.selected.border;
    return $isWide ? 'transparent' : theme.tabBar.tab.default.border;
  }};
`;

const Dot = styled.View`
  position: absolute;
  top: -5px;
  right: -4px;
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.blueDot.backgroundColor};
`;

const Bubble = styled.View`
  position: absolute;
  top: -5px;
  right: -8px;
  min-width: 16px;
  height: 16px;
  padding: 0 3px;
  border-radius: 8px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.notificationBullet.background};
`;

const Badge = ({
  bubbleActive,
  bubbleCounter = 0,
}: Pick<TabButtonProps, 'bubbleActive' | 'bubbleCounter'>) => {
  if (bubbleActive) return <Dot testID="tab-dot" />;
  if (bubbleCounter <= 0) return null;
  return (
    <Bubble>
      <Text mini bold color="notificationBullet.text" allowFontScaling={false}>
        {bubbleCounter}
      </Text>
    </Bubble>
  );
};

const hintOf = ({ isFocused, accessibilityHint = '', accessibilityHintiOS }: TabButtonProps) => {
  if (isFocused) return undefined;
  return `${accessibilityHint} ${isIOS() && accessibilityHintiOS ? ` ${accessibilityHintiOS}` : ''}`;
};

export const TabButton = memoised((props: TabButtonProps) => {
  const { title, icon, isFocused, tabIndex, tabCount, routeKey } = props;
  const isWide = useIsWide();
  const place = t('acc_tab', { currentTabNumber: tabIndex + 1, amountOfTabs: tabCount });
  return (
    <Container
      {...tabStop(isFocused)}
      accessible
      accessibilityRole="tab"
      accessibilityState={{ selected: isFocused }}
      accessibilityLabel={`${title} ${place}`}
      accessibilityHint={hintOf(props)}
      activeOpacity={0.8}
      onPress={() => props.onPress(routeKey)}
      onLongPress={() => props.onLongPress(routeKey)}
      $focused={isFocused}
      $isWide={isWide}
    >
      <View>
        <TabIcon name={icon} isActive={isFocused} />
        <Badge bubbleActive={props.bubbleActive} bubbleCounter={props.bubbleCounter} />
      </View>
      <Text
        mini
        bold={isFocused}
        light={!isFocused}
        color={isFocused ? 'tabBar.tab.selected.text' : 'tabBar.tab.default.text'}
        allowFontScaling={false}
        numberOfLines={1}
        style={isMagnified && { fontSize: 8 }}
      >
        {title}
      </Text>
    </Container>
  );
});
TabButton.displayName = 'TabButton';
