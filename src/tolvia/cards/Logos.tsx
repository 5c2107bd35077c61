import { View } from 'react-native';
import { allPTOs, getNameForPTO } from '../sdk/operators';
import { OperatorLogo } from './OperatorLogo';

interface Props {
  size: number;
  /** Distributes the logos over the whole width. */
  isSpread?: boolean;
}

/** The logos of all operators. */
export const Logos = ({ size, isSpread = false }: Props) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={allPTOs.map(pto => getNameForPTO(pto)).join(', ')}
    style={{ flexDirection: 'row', gap: 8, justifyContent: isSpread ? 'space-evenly' : 'flex-start' }}
  >
    {allPTOs.map(pto => (
      <OperatorLogo key={pto} pto={pto} size={size} />
    ))}
  </View>
);
