export type BannerState = 'HIDDEN' | 'ANIM_SHOW' | 'SHOWN' | 'ANIM_HIDE';

interface Situation {
  isActive: boolean;
  isConnected: boolean;
  /** The traveller has closed the banner during this loss of connection. */
  isClosed: boolean;
}

/** The next state of the banner. Checked after every animation, so that no change is missed. */
export const nextBannerState = (
  state: BannerState,
  { isActive, isConnected, isClosed }: Situation,
): BannerState => {
  if (!isActive) return state;
  if (state === 'SHOWN' && isConnected) return 'ANIM_HIDE';
  if (state === 'HIDDEN' && !isConnected && !isClosed) return 'ANIM_SHOW';
  return state;
};
