import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { createLogger } from '@/utils/logger';
import { TabBarContext } from './TabBarContext';
import { themeColor, type ThemePath } from './theme';

const logger = createLogger('SceneContainer');

interface Props extends ViewProps {
  backgroundColor?: ThemePath;
  subtle?: boolean;
}

/** The screen reader's escape gesture: first shows a hidden tab bar, then leaves the screen. */
const useEscape = () => {
  const { showTabBar, setShowTabBar } = useContext(TabBarContext);
  const navigation = useContext(NavigationContext);
  return () => {
    try {
      if (showTabBar) navigation?.goBack();
      else setShowTabBar(true);
    } catch (error) {
      logger.error('Something went wrong on Accessibility Escape', error);
    }
  };
};

const sceneOf =
  (centered: boolean) =>
  ({ backgroundColor, subtle, style, ...props }: Props) => {
    const theme = useTheme();
    const escape = useEscape();
    const color = backgroundColor ?? (subtle ? 'screen.subtleBackground' : 'screen.background');
    const look: ViewStyle = {
      flex: 1,
      alignItems: centered ? 'center' : 'stretch',
      backgroundColor: themeColor(theme, color) ?? 'transparent',
    };
    return <View onAccessibilityEscape={escape} {...props} style={[look, style]} />;
  };

/** The root view of a screen. */
export const SceneContainer = sceneOf(true);
export const NonCenteredSceneContainer = sceneOf(false);
