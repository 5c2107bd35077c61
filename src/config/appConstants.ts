import { Platform } from 'react-native';
import {
  CODE_PUSH_TEST_KEY_ANDROID,
  CODE_PUSH_TEST_KEY_IOS,
  CUSTOMER_PORTAL_ADDRESS,
  WEBSITE_ADDRESS,
} from './buildConfig';

/** For developers: skips forced updates and, with `shouldPurgeStore`, clears the state at each start. */
export const isDev: boolean = false;
export const shouldPurgeStore: boolean = false;

export const SMS_TICKET_TYPES = ['SINGLE', 'DAYPASS'] as const;

const agreementEndings: Partial<Record<string, string>> = { en: '-eng', fr: '-fr' };
export const getTicketsAgreement = (language: string) =>
  `${WEBSITE_ADDRESS}/verkoopsvoorwaarden${agreementEndings[language] ?? ''}`;

export const SUBSCRIPTION_SHOP = `${WEBSITE_ADDRESS}/nl/abonnementen/e-sales/`;
export const getCardRequest = (printedNumber: string) =>
  `${CUSTOMER_PORTAL_ADDRESS}/abonnementen?requestDuplicateState=info&pivexCardNr=${encodeURIComponent(printedNumber)}`;

export const CODE_PUSH_DEPLOYMENT_KEYS = {
  TEST: Platform.OS === 'ios' ? CODE_PUSH_TEST_KEY_IOS : CODE_PUSH_TEST_KEY_ANDROID,
};
