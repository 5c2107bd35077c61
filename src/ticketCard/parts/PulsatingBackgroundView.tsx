import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Loop } from '@/shared/Loop';

const INTERVAL = 1000;

/**
 * A row with a pulsating background, so that a screenshot can be recognised. The second colour fades in and out over
 * the first, which unlike a changing colour needs no scripts.
 */
export const PulsatingBackgroundView = ({ style, children, ...props }: ViewProps) => {
  const [first, second] = useTheme().ticketComponent.default.pulseColors;
  return (
    <View
      {...props}
      style={[
        { flexDirection: 'row', alignItems: 'center', borderRadius: 6, padding: 6, backgroundColor: first },
        style,
      ]}
    >
      <Loop
        opacity={[0, 1]}
        duration={INTERVAL}
        delay={INTERVAL}
        goesBack
        isNeeded
        style={[StyleSheet.absoluteFill, { borderRadius: 6, backgroundColor: second }]}
      />
      {children}
    </View>
  );
};
