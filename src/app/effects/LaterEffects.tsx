import { SharedConsentsEffect } from '@/consents/SharedConsentsEffect';
import { ForgetReminderEffect } from '@/digital-travel/ForgetReminderEffect';
import { FollowYourRideEffect } from '@/follow-your-ride/FollowYourRideEffect';
import { ForgetExportEffect } from '@/history/ForgetExportEffect';
import { ActiveProductsPredictionEffect } from '@/products/ActiveProductsPredictionEffect';
import { BoughtProductsPredictionEffect } from '@/products/BoughtProductsPredictionEffect';
import { TicketFailures } from '@/products/TicketFailures';
import { TransactionsEffect } from '@/products/TransactionsEffect';
import { ActiveRouteEffect } from '@/route/ActiveRouteEffect';
import { TolviaEffect } from '@/tolvia/TolviaEffect';
import { SystemAlerts } from '@/shared/showSystemAlert';
import { SyncEffect } from '@/widgets/SyncEffect';
import { AirshipDataEffect } from './AirshipDataEffect';
import { AppStateChangeEffect } from './AppStateChangeEffect';
import { BetaCheckEffect } from './BetaCheckEffect';
import { EmailVerifiedEffect } from './EmailVerifiedEffect';
import { GeofencingEffect } from './GeofencingEffect';
import { InstabugContextEffect } from './InstabugContextEffect';
import { InterruptedLoginEffect } from './InterruptedLoginEffect';
import { LanguageEffect } from './LanguageEffect';
import { LogoutReasonEffect } from './LogoutReasonEffect';
import { RemoteConfigEffect } from './RemoteConfigEffect';
import { SentryContextEffect } from './SentryContextEffect';

/** Background effects, in the order in which they start. They render nothing, except for errors of tickets. */
export const LaterEffects = () => (
  <>
    <InterruptedLoginEffect />
    <AppStateChangeEffect />
    <InstabugContextEffect />
    <SentryContextEffect />
    <BetaCheckEffect />
    <ActiveRouteEffect />
    <GeofencingEffect />
    <FollowYourRideEffect />
    <RemoteConfigEffect />
    <SharedConsentsEffect />
    <AirshipDataEffect />
    <LogoutReasonEffect />
    <EmailVerifiedEffect />
    <SyncEffect />
    <LanguageEffect />
    <ActiveProductsPredictionEffect />
    <BoughtProductsPredictionEffect />
    <TransactionsEffect />
    <TicketFailures />
    <ForgetExportEffect />
    <ForgetReminderEffect />
    <TolviaEffect />
    <SystemAlerts />
  </>
);
