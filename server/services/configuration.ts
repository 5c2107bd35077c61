import { randomBytes } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { RemoteConfig } from '@/config/remoteConfig';
import { getSMSTickets } from '@/config/remoteConfigGetters';
import { localIds } from '@/config/localNetwork';
import type { FeatureToggleId, LegacyFeatureToggleId } from '@/store/featureToggles';
import { originOf } from '../request';
import { SMS_NUMBER } from '../tickets/product';
import { MINUTE } from '../world/time';

const types = ['dev', 'uat', 'prd', 'beta'] as const;
type ConfigurationType = (typeof types)[number];

/** The features for travellers; other builds have more. */
const released: FeatureToggleId[] = [
  'digital_travel',
  'digital_travel_ride_screen',
  'digital_travel_stop_screen',
  'digital_travel_send_location',
  'digital_travel_widget',
  'tolvia',
  'saldochecker',
  'contact_form',
  'home_widgets',
  'home_widget_passages',
  'home_widgets_suggestions',
];
const onTrial: FeatureToggleId[] = [
  'digital_travel_boarding_stop',
  'digital_travel_revision_notification',
  'enable_abt_contracts',
  'ritcontext_tickets',
];
const legacy: LegacyFeatureToggleId[] = [
  'mopinion',
  'airship',
  'airship_inbox',
  'stop_notification',
  'nfc_scan',
  'transfer_products',
  'bff_token_refresh',
  'show_update_banner',
  'show_announcement_popups',
  'linking_payment_methods_free',
];

const enabled = (ids: FeatureToggleId[]) => Object.fromEntries(ids.map(id => [id, { enabled: true }]));
const legacyKey = (id: string) => `enable${id[0]!.toUpperCase()}${id.slice(1)}`;

export interface Configuration {
  /** Signs the tokens for vehicle streams; generated at each start. */
  streamKey: string;
  documentFor(type: ConfigurationType, origin: string): RemoteConfig;
  /** Overrides values of all documents; null removes a value. */
  change(values: RemoteConfig): void;
  reset(): void;
}

export const createConfiguration = (): Configuration => {
  const streamKey = randomBytes(258).toString('base64');
  const hubKey = randomBytes(32).toString('base64');
  let changes: RemoteConfig = {};
  return {
    streamKey,
    documentFor: (type, origin) => ({
      bffEndpoints: { D: origin, A: origin, S: origin, P: origin },
      auth0: {
        sessionDurationInMilliseconds: 34_186_669_000,
        domain: origin,
        clientId: localIds.loginClient,
        scope: 'openid profile offline_access email',
        audience: `${origin}/api/v2/`,
        profileService: `${origin}/profile`,
      },
      consentAxiosConfig: {
        deviceCollectionPointKey: 'device',
        accountCollectionPointKey: 'account',
        consentReceiptUrl: `${origin}/request/v1/consentreceipts`,
        consentBaseUrl: `${origin}/consent/v1`,
        consentSubscriptionKey: 'local',
        prefCenterId: localIds.preferenceCentre,
      },
      eventHub: {
        servicebusNamespace: 'local',
        eventhubPath: 'apptracking',
        shareAccessName: 'apptracking-send-auth',
        shareAccessKey: hubKey,
        interval: 15,
      },
      // The app hides departures on stop cards after half a minute, so the next ones must arrive before that.
      realtimeStopUpdateIntervalV2: 25_000,
      // New tickets appear after some eight seconds, and the traveller may already be on the bus.
      activeAndBoughtProductsPollingInterval: 5000,
      // After a boarding the traveller first has to show the code and find a seat.
      mopinion: { DIGITALTRAVEL_CHECK_IN_SUCCESSFUL: 2 * MINUTE },
      smsTickets: getSMSTickets(undefined).map(ticket => ({ ...ticket, recipient: SMS_NUMBER })),
      vehicleLocationStreamBaseUrl: origin,
      vehicleLocationStreamKey: streamKey,
      contentfulApiKey: 'local',
      crowdednessExplanationLink: {
        nl: `${origin}/nl/crowdedness`,
        fr: `${origin}/fr/crowdedness`,
        en: `${origin}/en/crowdedness`,
      },
      lastSupportedVersion: '4.12.0',
      featureToggles: enabled(type === 'prd' ? released : [...released, ...onTrial]),
      ...Object.fromEntries(legacy.map(id => [legacyKey(id), true])),
      ...changes,
    }),
    change: values => {
      changes = { ...changes, ...values };
    },
    reset: () => {
      changes = {};
    },
  };
};

export const serveConfiguration = async (
  app: FastifyInstance,
  { configuration }: { configuration: Configuration },
) => {
  // For the developer settings.
  app.get('/status', () => ({ status: 'UP', upSeconds: Math.round(process.uptime()) }));
  for (const type of types) {
    app.get(`/mobile-app/${type}.json`, (request, reply) => {
      const document = configuration.documentFor(type, originOf(request));
      // As bytes, since fastify adds a character set to the content type of texts, which the app refuses.
      return reply.type('application/json').send(Buffer.from(JSON.stringify(document)));
    });
  }
};
