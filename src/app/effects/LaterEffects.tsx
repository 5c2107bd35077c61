import { SyncEffect } from '@/marks/SyncEffect';
import { AirshipDataEffect } from './AirshipDataEffect';
import { AppStateChangeEffect } from './AppStateChangeEffect';
import { BetaCheckEffect } from './BetaCheckEffect';
import { EmailVerifiedEffect } from './EmailVerifiedEffect';
import { InstabugContextEffect } from './InstabugContextEffect';
import { LogoutReasonEffect } from './LogoutReasonEffect';
import { RemoteConfigEffect } from './RemoteConfigEffect';
import { SentryContextEffect } from './SentryContextEffect';

/** What the app does by itself while it runs. None of these draws anything; they start in this order. */
export const LaterEffects = () => (
  <>
    <AppStateChangeEffect />
    <InstabugContextEffect />
    <SentryContextEffect />
    <BetaCheckEffect />
    <RemoteConfigEffect />
    <AirshipDataEffect />
    <LogoutReasonEffect />
    <EmailVerifiedEffect />
    <SyncEffect />
  </>
);
