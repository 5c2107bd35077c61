import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { SafeTouchable } from '@/shared/SafeTouchable';

export interface CellBoxProps extends Pick<ViewProps, 'children'> {
  /** Without it there is nothing to open. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const CellBox = ({ onPress, ...props }: CellBoxProps) =>
  onPress ? <SafeTouchable onPress={onPress} {...props} /> : <View {...props} />;
