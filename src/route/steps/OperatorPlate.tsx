import { createElement } from 'react';
import { View } from 'react-native';
import type { TransportOperator } from '@/backend/graphqlOperations';
import { getProviderLogoForOperator } from '../logos/getProviderLogoForOperator';
import { useStepStyles } from './StepCard';

interface Props {
  operator?: TransportOperator | null;
  height: number;
}

/** The name and logo of the operator. */
export const OperatorPlate = ({ operator, height }: Props) => {
  const styles = useStepStyles();
  return (
    <View style={styles.plate}>
      {createElement(getProviderLogoForOperator(operator), { style: { width: height, height } })}
    </View>
  );
};
