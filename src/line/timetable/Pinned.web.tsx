import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

interface Props extends Pick<ViewProps, 'children'> {
  left?: number;
  style?: StyleProp<ViewStyle>;
}

/** Uses CSS `position: sticky`. */
export const Pinned = ({ left = 0, style, children }: Props) => {
  const sticky = { position: 'sticky', left, marginLeft: left } as unknown as ViewStyle;
  return <View style={[style, sticky]}>{children}</View>;
};
