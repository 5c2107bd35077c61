import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { Line } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Loop } from '@/shared/Loop';
import { Bluetooth } from '@/shared/moreIcons';
import { LineBox } from '@/signs/LineBox';

interface Props {
  /** Shown one after another, if the expected lines are known. */
  lines?: Line[] | null;
  height?: number;
}

const MAX_SIZE = 300;
const MIN_SIZE = 100;
const TURN = 1000;

const useStyles = createStyleSheetHook('bluetoothscan', ({ card, interaction }) => ({
  room: { alignItems: 'center', justifyContent: 'center' },
  // The opacity for reduced motion; else it is animated.
  wave: { position: 'absolute', backgroundColor: interaction, opacity: 0.12 },
  ring: { position: 'absolute', borderWidth: 1, borderColor: interaction },
  heart: { width: 72, height: 72, borderRadius: 36, backgroundColor: card.background },
}));

const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const LinesInTurn = ({ lines }: { lines: Line[] }) => {
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setTurn(last => last + 1), TURN);
    return () => clearInterval(timer);
  }, []);
  return <LineBox line={lines[turn % lines.length]!} showState={false} accessible={false} />;
};

/** Animated waves around a phone while it scans. */
export const BluetoothScanAnimation = ({ lines, height = MAX_SIZE }: Props) => {
  const styles = useStyles();
  const size = Math.min(height, MAX_SIZE);
  if (size < MIN_SIZE) return null;
  const byNumber = new Map((lines ?? []).map(line => [line.numberPublic, line]));
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.room, disc(size)]}>
      <Loop scale={[0.2, 1]} opacity={[0.35, 0]} duration={2400} style={[styles.wave, disc(size)]} />
      <View style={[styles.ring, disc(size * 0.9), { opacity: 0.15 }]} />
      <View style={[styles.ring, disc(size * 0.6), { opacity: 0.3 }]} />
      <View style={[styles.room, styles.heart]}>
        <Loop scale={[1, 0.85]} duration={750} goesBack>
          {byNumber.size ? (
            <LinesInTurn lines={[...byNumber.values()]} />
          ) : (
            <Bluetooth style={{ width: 38, height: 38 }} />
          )}
        </Loop>
      </View>
    </View>
  );
};
