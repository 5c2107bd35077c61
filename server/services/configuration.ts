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

/** What travellers have, and what the other builds try out before them. */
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
  /** Signs and checks the tokens that open a vehicle's stream; made anew at each start. */
  streamKey: string;
  documentFor(type: ConfigurationType, origin: string): RemoteConfig;
  /** Lays values over every document; null lets the app fall back on its own. */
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
      // The app hides the departures on a stop's card after half a minute: the next ones have to be there by then.
      realtimeStopUpdateIntervalV2: 25_000,
      // Lists show a new ticket after some eight seconds, and its holder stands on the bus.
      activeAndBoughtProductsPollingInterval: 5000,
      // Whoever has boarded first shows the code and finds a seat.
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
  // How the backend is, for the people who make the app.
  app.get('/status', () => ({ status: 'UP', upSeconds: Math.round(process.uptime()) }));
  for (const type of types) {
    app.get(`/mobile-app/${type}.json`, (request, reply) => {
      const document = configuration.documentFor(type, originOf(request));
      // The app refuses a content type with a character set, which fastify adds to anything but bytes.
      return reply.type('application/json').send(Buffer.from(JSON.stringify(document)));
    });
  }
};
