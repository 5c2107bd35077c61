import type { ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Picture } from '../Picture';
import { getSizeFromIconProps, type IconProps } from './createIcon';

export const OnboardingBackground = (props: IconProps) => {
  const side = getSizeFromIconProps(props, useTheme());
  return <Picture name="welcome" style={[{ width: side, height: side }, props.style as ViewStyle]} />;
};
