import { SyncEffect } from '@/favorites/SyncEffect';
import { useHeadStart } from '@/shared/useHeadStart';
import { AirshipDataEffect } from './AirshipDataEffect';
import { AppStateChangeEffect } from './AppStateChangeEffect';
import { BetaCheckEffect } from './BetaCheckEffect';
import { ConsentsRefreshEffect } from './ConsentsRefreshEffect';
import { EmailVerifiedEffect } from './EmailVerifiedEffect';
import { InstabugContextEffect } from './InstabugContextEffect';
import { LogoutReasonEffect } from './LogoutReasonEffect';
import { RemoteConfigEffect } from './RemoteConfigEffect';
import { SentryContextEffect } from './SentryContextEffect';

/** What the app does by itself while it runs. None of these draws anything; they start in this order. */
const Others = () => (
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

/** The consents go ahead: the other questions of a start wait until it is known whether to ask for them. */
export const Effects = () => {
  const isTime = useHeadStart();
  return (
    <>
      <ConsentsRefreshEffect />
      {isTime && <Others />}
    </>
  );
};
