import { Touchable, type TouchableProps } from './Touchable';
import { useFirstPress } from './usePress';

export interface SafeTouchableProps extends TouchableProps {
  /** How long further presses are ignored after a press. */
  disableTimeInMs?: number;
}

/** A touchable that ignores the second press of a double tap. */
export const SafeTouchable = ({ disableTimeInMs, onPress, ...props }: SafeTouchableProps) => (
  <Touchable {...props} onPress={useFirstPress(onPress, disableTimeInMs)} />
);
