export type BannerState = 'HIDDEN' | 'ANIM_SHOW' | 'SHOWN' | 'ANIM_HIDE';

interface Situation {
  isActive: boolean;
  isConnected: boolean;
  /** The traveller closed the banner during this loss of connection. */
  isClosed: boolean;
}

/** What a banner at rest does next. Asked again whenever it comes to rest, so that it never stays wrong. */
export const nextBannerState = (
  state: BannerState,
  { isActive, isConnected, isClosed }: Situation,
): BannerState => {
  if (!isActive) return state;
  if (state === 'SHOWN' && isConnected) return 'ANIM_HIDE';
  if (state === 'HIDDEN' && !isConnected && !isClosed) return 'ANIM_SHOW';
  return state;
};
