import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, View } from 'react-native';
import styled from 'styled-components/native';
import { Glyph } from '@/shared/Glyph';
import { mdiHandPointingUp } from '@/shared/moreGlyphs';
import { GreenChecked, UncheckedGray } from '@/shared/moreIcons';
import { TicketSeperatorLine } from '@/ticketCard/TicketSeperatorLine';

const SIDE = 350;
const FRAMES = 84;
const DURATION = 3500;
const HAND = 84;
/** Places the tip of the finger in the middle of the checkbox. */
const fingerOnMark = { top: 6, left: -24 };

const Table = styled.View`
  width: 100%;
  max-width: ${SIDE}px;
  height: ${SIDE}px;
  align-self: center;
  justify-content: center;
  gap: 16px;
  padding: 24px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.screen.background};
`;

const Card = styled.View`
  padding: 16px 0;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.ticketComponent.default.background};
`;

const Line = styled.View<{ $width: number; $strong?: boolean }>`
  width: ${({ $width }) => $width}px;
  height: ${({ $strong }) => ($strong ? 12 : 8)}px;
  border-radius: 6px;
  background-color: ${({ theme, $strong }) =>
    $strong ? theme.ticketComponent.default.text : theme.separator};
`;

/** The current frame of an endless animation. */
const useFilm = () => {
  const [frame] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const film = Animated.loop(
      Animated.timing(frame, {
        toValue: FRAMES,
        duration: DURATION,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    film.start();
    return () => film.stop();
  }, [frame]);
  return (inputRange: number[], outputRange: number[] | string[]) =>
    frame.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
};

const TicketCard = ({ mark, isAbove }: { mark?: ReactNode; isAbove?: boolean }) => (
  <Card style={isAbove && { zIndex: 1 }}>
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 }}>
      <Line $strong $width={120} />
      <View style={{ marginVertical: -5 }}>
        <UncheckedGray large />
        {mark}
      </View>
    </View>
    <TicketSeperatorLine />
    <View style={{ paddingHorizontal: 16, gap: 10 }}>
      <Line $width={170} />
      <Line $width={90} />
    </View>
  </Card>
);

/** An animation that shows how to select a ticket. */
export const ChooseTickets = () => {
  const at = useFilm();
  const hand = {
    opacity: at([0, 2, 32, 39], [0, 1, 1, 0]),
    transform: [
      { translateX: at([2, 19], [150, 0]) },
      { translateY: at([2, 19], [60, 0]) },
      { rotate: at([2, 19], ['0deg', '-11deg']) },
      { scale: at([19, 25, 30, 34], [1, 0.93, 0.86, 0.95]) },
    ],
  };
  return (
    <Table>
      <TicketCard
        isAbove
        mark={
          <>
            <Animated.View style={{ position: 'absolute', opacity: at([23, 30], [0, 1]) }}>
              <GreenChecked large />
            </Animated.View>
            <Animated.View style={[{ position: 'absolute', ...fingerOnMark }, hand]}>
              <Glyph name={mdiHandPointingUp} size={HAND} />
            </Animated.View>
          </>
        }
      />
      <TicketCard />
    </Table>
  );
};
