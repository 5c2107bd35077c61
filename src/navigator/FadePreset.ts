import {
  HeaderStyleInterpolators,
  type StackCardInterpolatedStyle,
  type StackCardInterpolationProps,
} from '@react-navigation/stack';

/** The new screen fades in, mostly towards the end; the old one stays. */
export const FadeCardStyleInterpolator = ({
  current,
}: Pick<StackCardInterpolationProps, 'current'>): StackCardInterpolatedStyle => ({
  cardStyle: {
    opacity: current.progress.interpolate({ inputRange: [0, 0.5, 0.9, 1], outputRange: [0, 0.25, 0.7, 1] }),
  },
});

export const FadeHeaderStyleInterpolator = HeaderStyleInterpolators.forFade;

export const FadePreset = {
  animation: 'default' as const,
  cardStyleInterpolator: FadeCardStyleInterpolator,
  headerStyleInterpolator: FadeHeaderStyleInterpolator,
};
