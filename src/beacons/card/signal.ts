import type { Icon } from '@/shared/icons';
import { SignalBad, SignalBest, SignalLost, SignalMedium } from '@/shared/moreIcons';
import type { TextKey } from '@/utils/translate';
import type { Beacon } from '../parseBeacon';

type SignalClass = 'BEST' | 'MEDIUM' | 'BAD' | 'LOST';

/** A strength of 0 means that it is unknown. */
export const signalClassOf = (beacon?: Pick<Beacon, 'connectionStrength'>): SignalClass => {
  if (!beacon) return 'LOST';
  const { connectionStrength: strength } = beacon;
  if (strength && strength > -79) return 'BEST';
  return strength && strength > -89 ? 'MEDIUM' : 'BAD';
};

export const signals: Record<SignalClass, { Icon: Icon; spoken: TextKey }> = {
  BEST: { Icon: SignalBest, spoken: 'acc_follow_your_ride_signal_best' },
  MEDIUM: { Icon: SignalMedium, spoken: 'acc_follow_your_ride_signal_medium' },
  BAD: { Icon: SignalBad, spoken: 'acc_follow_your_ride_signal_bad' },
  LOST: { Icon: SignalLost, spoken: 'acc_follow_your_ride_signal_lost' },
};
