import { useState } from 'react';
import { Animated } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useAppState } from '@/device/useAppState';
import { Close } from '@/shared/icons';
import { Connected, NoConnection } from '@/shared/homeIcons';
import { Text } from '@/shared/Text';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { t } from '@/utils/translate';
import { nextBannerState, type BannerState } from './bannerState';
import { useSlide } from '@/shared/useSlide';

const HEIGHT = 54;
const CLOSES_AFTER = 750;

const Strip = styled(Animated.View)<{ $bottom: number }>`
  position: absolute;
  left: 0;
  right: 0;
  bottom: ${({ $bottom }) => $bottom}px;
  height: ${HEIGHT}px;
  background-color: ${({ theme }) => theme.messageBanner.background};
`;

const Message = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 0 24px;
  border-top-width: 2px;
  border-top-color: ${({ theme }) => theme.tabBar.tab.default.border};
`;

const Words = styled(Text)`
  flex: 1;
`;

/** Reserves the banner's space, so that it doesn't cover the end of the page. */
const Room = styled.View`
  height: ${HEIGHT}px;
`;

interface Props {
  /** The height of what is below the banner. */
  bottom: number;
  /** The banner takes up space instead of covering the page. */
  takesRoom: boolean;
}

/** Shown when the phone goes offline, and shortly when it is online again. */
export const ConnectionBanner = ({ bottom, takesRoom }: Props) => {
  const theme = useTheme();
  const isActive = useAppState() === 'active';
  const { isConnected } = useNetworkInfo();
  const [state, setState] = useState<BannerState>('HIDDEN');
  /** Identifies the loss of connection during which the traveller has closed the banner. */
  const [closedIn, setClosedIn] = useState<string>();
  const situation = `${isActive} ${isConnected}`;
  if (closedIn && closedIn !== situation) setClosedIn(undefined);

  const next = nextBannerState(state, { isActive, isConnected, isClosed: Boolean(closedIn) });
  if (next !== state) setState(next);

  const progress = useSlide(
    {
      isHidden: state === 'HIDDEN' || state === 'ANIM_HIDE',
      duration: 700,
      delay: 2000,
      // By the previous state, since with reduced motion this is called before the next render.
      onEnd: () => setState(state === 'ANIM_SHOW' ? 'SHOWN' : state === 'ANIM_HIDE' ? 'HIDDEN' : state),
    },
    true,
  );

  const close = () => {
    setClosedIn(situation);
    setState('ANIM_HIDE');
    setTimeout(() => setState('HIDDEN'), CLOSES_AFTER);
  };

  if (state === 'HIDDEN') return null;
  const Sign = isConnected ? Connected : NoConnection;
  const look = {
    opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    transform: [{ translateY: Animated.multiply(progress, HEIGHT) }],
  };
  return (
    <>
      {takesRoom && state === 'SHOWN' && <Room />}
      <Strip $bottom={bottom} style={look}>
        <Message accessibilityLiveRegion="polite">
          <Sign large />
          <Words bold color="messageBanner.text" allowFontScaling={false} numberOfLines={1}>
            {t(isConnected ? 'connection_banner_connected' : 'connection_banner_no_connection')}
          </Words>
          <Close
            large
            tintColor={theme.messageBanner.text}
            accessibilityRole="button"
            accessibilityLabel={t('acc_navigation_close_label')}
            onPress={close}
          />
        </Message>
      </Strip>
    </>
  );
};
