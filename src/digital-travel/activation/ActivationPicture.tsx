import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { prefersLessMotion } from '@/device/motion';
import { colors } from '@/shared/theme';
import { useSlide } from '@/shared/useSlide';
import { Circle, Path, Rect, Svg } from '@/shared/vector';

/** In milliseconds, for each phase of the animation. */
const SEARCH = 1500;
const FOUND = 3000;
const END = 5000;

/** 0: a pass on a phone, 1: searching for a vehicle, 2: on board. */
const usePhase = () => {
  const isStill = prefersLessMotion();
  const [phase, setPhase] = useState(isStill ? 2 : 0);
  useEffect(() => {
    if (isStill) return;
    const delay = [SEARCH, FOUND - SEARCH, END - FOUND][phase];
    const timer = setTimeout(() => setPhase((phase + 1) % 3), delay);
    return () => clearTimeout(timer);
  }, [phase, isStill]);
  return phase;
};

const Layer = ({ children }: { children: ReactNode }) => (
  <Svg width="100%" height="100%" viewBox="0 0 284 218" preserveAspectRatio="xMidYMid slice" aria-hidden>
    {children}
  </Svg>
);

const Fading = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => {
  const hidden = useSlide({ isHidden: !isShown, duration: 400, onEnd: () => undefined }, !isShown);
  const opacity = hidden.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Layer>{children}</Layer>
    </Animated.View>
  );
};

const { neutral100, neutral250, neutral300, neutral400, grey, yellow, opstap300 } = colors;

/** An animation that explains digital boarding. */
export const ActivationPicture = () => {
  const phase = usePhase();
  return (
    <View style={StyleSheet.absoluteFill}>
      <Layer>
        <Rect width={284} height={218} fill={neutral250} />
        <Rect x={88} y={14} width={108} height={216} rx={16} fill={grey} />
        <Rect x={94} y={20} width={96} height={210} rx={11} fill={neutral100} />
        <Rect x={104} y={42} width={76} height={48} rx={6} fill={neutral300} />
        <Rect x={111} y={50} width={34} height={6} rx={3} fill={neutral400} />
        <Rect x={111} y={62} width={52} height={4} rx={2} fill={neutral100} />
        <Rect x={111} y={70} width={44} height={4} rx={2} fill={neutral100} />
        <Rect x={104} y={106} width={76} height={24} rx={6} fill={yellow} />
        <Rect x={104} y={142} width={76} height={8} rx={4} fill={neutral250} />
        <Rect x={104} y={156} width={56} height={8} rx={4} fill={neutral250} />
      </Layer>
      <Fading isShown={phase > 0}>
        <Rect x={94} y={20} width={96} height={210} rx={11} fill={neutral100} />
        <Circle cx={142} cy={109} r={38} fill={yellow} opacity={0.25} />
        <Circle cx={142} cy={109} r={26} fill={yellow} />
        <Path
          d="M135 102l14 14l-7 7v-28l7 7l-14 14"
          fill="none"
          stroke={grey}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Fading>
      <Fading isShown={phase > 1}>
        <Circle cx={142} cy={109} r={38} fill={neutral100} />
        <Circle cx={142} cy={109} r={32} fill={opstap300} />
        <Path
          d="M128 110l10 10l18 -20"
          fill="none"
          stroke={neutral100}
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Fading>
    </View>
  );
};
