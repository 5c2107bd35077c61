import { View } from 'react-native';
import type { CellBoxProps } from './CellBox';

/** There are thousands of them, so in the browser each is one plain element. */
export const CellBox = ({ onPress, ...props }: CellBoxProps) => {
  const button = onPress && { role: 'button', tabIndex: -1, onClick: onPress };
  return <View {...(button as object)} {...props} />;
};
