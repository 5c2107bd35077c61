import type { CarrierStatus, TranslatedValue, TravelContractStatus } from '@/backend/graphqlOperations';

/** A travel pass. All times are in milliseconds. */
export interface Contract {
  id: string;
  name: TranslatedValue;
  from: number;
  until: number;
  status: TravelContractStatus;
  /** Can be renewed on the website. */
  isRenewable?: boolean;
  isNew?: boolean;
}

/** A linked smart card. */
export interface HeldCard {
  id: string;
  travelPassUuid: string;
  /** 19 digits: six of the issuer, thirteen of the card. */
  number: string;
  owner: string;
  expires: number;
  status: CarrierStatus;
  contracts: Contract[];
  /** The number of requests until the travel passes appear. */
  asksUntilSynced: number;
}
