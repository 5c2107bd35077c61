import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { prefersLessMotion } from '@/device/motion';
import { Loop } from '@/shared/Loop';
import { useInterval } from '@/shared/sharedHooks';
import { Circle, G, Path, Rect, Svg } from '@/shared/vector';

const FRAME = 400;
/** The last frame of each scene: the press, the search, the reading and the success. */
const scenes = { tap: 7, call: 18, read: 24, done: 29 };
const STILL = 14;

const arcs = ['M69 85A10 10 0 0 1 69 101', 'M75 78A20 20 0 0 1 75 108', 'M82 71A32 32 0 0 1 82 115'];

const useFrame = () => {
  const [frame, setFrame] = useState(0);
  useInterval(() => setFrame(last => (last + 1) % scenes.done), FRAME);
  return prefersLessMotion() ? STILL : frame;
};

/** An animation that explains how to scan a card. */
export const CardScanAnimation = () => {
  const isDark = useTheme().name === 'dark';
  const frame = useFrame();
  const isTapping = frame < scenes.tap;
  const isCalling = !isTapping && frame < scenes.call;
  const isReading = !isTapping && !isCalling && frame < scenes.read;
  const isDone = frame >= scenes.read;
  // The waves appear one after another, then disappear together.
  const lit = isCalling ? ((frame - scenes.tap) % 5) + 1 : 0;
  const ink = '#1e2123';
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={{ width: 150, height: 200, alignItems: 'center', justifyContent: 'center' }}
    >
      <Svg width={150} height={200} viewBox="0 0 150 200">
        <Circle cx={75} cy={100} r={73} fill={isDark ? '#3b444a' : '#fff3b3'} />
        <Rect x={10} y={46} width={54} height={104} rx={10} fill={ink} />
        <Rect x={15} y={54} width={44} height={88} rx={5} fill={isDark ? '#4a535a' : '#eef4f9'} />
        <Rect
          x={21}
          y={118}
          width={32}
          height={14}
          rx={5}
          fill={isTapping && frame > 3 ? '#c9a400' : '#ffd800'}
        />
        {isTapping && <Circle cx={40} cy={frame > 2 ? 128 : 140} r={9} fill="#e2a982" />}
        <G transform={isTapping ? 'translate(34 0)' : undefined}>
          <Rect x={95} y={76} width={50} height={34} rx={5} fill="#ffd800" />
          <Rect x={95} y={82} width={50} height={7} fill={ink} />
          <Rect x={100} y={95} width={10} height={8} rx={2} fill="#ffffff" />
        </G>
        {arcs.slice(0, lit < 4 ? lit : 0).map(d => (
          <Path key={d} d={d} stroke="#2b62e3" strokeWidth={4} strokeLinecap="round" fill="none" />
        ))}
        {isDone && (
          <>
            <Circle cx={75} cy={100} r={30} fill="#21a67a" />
            <Path
              d="M61 101L71 111L90 91"
              stroke="#ffffff"
              strokeWidth={6}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          </>
        )}
      </Svg>
      {isReading && (
        <Loop turn={[0, 360]} duration={1000} style={styles.ring}>
          <Svg width={60} height={60} viewBox="0 0 60 60">
            <Path
              d="M30 4A26 26 0 1 1 4 30"
              stroke="#2b62e3"
              strokeWidth={6}
              strokeLinecap="round"
              fill="none"
            />
          </Svg>
        </Loop>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ ring: { position: 'absolute', left: 45, top: 70 } });
