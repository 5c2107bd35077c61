import type { CarrierStatus, TranslatedValue, TravelContractStatus } from '@/backend/graphqlOperations';

/** A travel pass on a card. All moments are milliseconds. */
export interface Contract {
  id: string;
  name: TranslatedValue;
  from: number;
  until: number;
  status: TravelContractStatus;
  /** Whether the website can extend it. */
  isRenewable?: boolean;
  isNew?: boolean;
}

/** A smart card that somebody linked to their account. */
export interface HeldCard {
  id: string;
  travelPassUuid: string;
  /** The 19 digits: six of the issuer, thirteen of the card. */
  number: string;
  owner: string;
  expires: number;
  status: CarrierStatus;
  contracts: Contract[];
  /** How often the list must still be asked for until the contracts are known. */
  asksUntilSynced: number;
}
