import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { ViewProps } from 'react-native';
import styled from 'styled-components/native';
import { createLogger } from '@/utils/logger';
import { TabBarContext } from './TabBarContext';
import { themeColor, type ThemePath } from './theme';

const logger = createLogger('SceneContainer');

interface Props extends ViewProps {
  backgroundColor?: ThemePath;
  subtle?: boolean;
}

const Scene = styled.View<{ $color: ThemePath; $centered: boolean }>`
  flex: 1;
  align-items: ${({ $centered }) => ($centered ? 'center' : 'stretch')};
  background-color: ${({ theme, $color }) => themeColor(theme, $color) ?? 'transparent'};
`;

/** The screen reader's gesture for "leave this": it first brings back a hidden tab bar, then leaves the screen. */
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
  ({ backgroundColor, subtle, ...props }: Props) => {
    const escape = useEscape();
    const color = backgroundColor ?? (subtle ? 'screen.subtleBackground' : 'screen.background');
    return <Scene onAccessibilityEscape={escape} {...props} $centered={centered} $color={color} />;
  };

/** The root view of a screen. */
export const SceneContainer = sceneOf(true);
export const NonCenteredSceneContainer = sceneOf(false);
