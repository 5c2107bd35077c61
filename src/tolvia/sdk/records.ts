import type { PTO } from './operators';

export interface TolviaBuyableProductInfo {
  /** The payment tells joint tickets apart by it. */
  type: 'TolviaBuyableProductInfo';
  id: string;
  name: string;
  buyableShortDescription: string;
  description: string;
  buyableLongDescription: string;
  /** In euro cents, for one. */
  price: number;
  nrOfTickets: number;
  validityLabelAfterActivation: string;
  validityLabelAfterPurchase: string;
  articleCode: string;
}

export interface TolviaBuyableProduct {
  type: 'TolviaBuyableProduct';
  /** How many more the wallet takes, as the partner counts. */
  orderAmountLimit: number;
  minTravellersLimit: number;
  maxTravellersLimit: number;
  productInfo: TolviaBuyableProductInfo;
}

export interface TolviaBoughtTicket {
  type: 'TolviaBoughtTicket';
  expires: string;
  /** Tickets of one tariff share it. */
  id: string;
  contractSerialNumber: string;
  tariffId: number;
  isActivatable: boolean;
  isCloseToExpiry: boolean;
  nrOfTicketsLeft: number;
  isInUse: boolean;
  travellers: number;
  productInfo: {
    type: 'TolviaBoughtTicketInfo';
    id: string;
    name: string;
    description: string;
    validityLabelAfterActivation: string;
    validityLabelAfterPurchase: string;
    nrOfTickets: number;
  };
}

export interface TolviaScannable {
  type: 'TolviaScannable';
  /** "BASE64" is a picture. */
  scanType: 'QRCODE' | 'BASE64';
  data: string;
}

export interface TolviaActiveTicket {
  type: 'TolviaActiveTicket';
  /** The contract's serial number. */
  id: string;
  tariffId: number;
  name: string;
  description: string;
  /** Who checked it last. */
  activatedForPto?: PTO;
  validFrom: string;
  validUntil: string;
  price: number;
  nrOfTicketsInProduct: number;
  code?: TolviaScannable;
  ticketNr?: string;
  productCode?: string;
}

/** What the partner writes; it writes more than this. */
export interface Article {
  articleId: number | string;
  articleCode: string;
  price?: number;
  nbOfTicket?: number;
}

export interface Tariff {
  tariffId: number;
  name: string;
  tariffDescription: string;
  available: boolean;
  travelDuration: number;
  articles: Article[];
}

export interface TariffList {
  tariffList?: Pick<Tariff, 'tariffId' | 'name' | 'tariffDescription' | 'articles'>[];
  nbEmptyContracts: number;
}

/** Android writes dates as texts, iOS as numbers. */
export type TolviaDate = string | number | null | undefined;

export interface LoadedContract {
  contractSerialNumber: string;
  remainingTicket: number;
  endDateUsage?: TolviaDate;
  inUseIndicator: boolean;
  maximumNumberOfPassenger: number;
  tariff: Tariff;
}

export interface ContractInUse {
  contractSerialNumber: string;
  firstValidationDate?: TolviaDate;
  eventNetworkId?: number;
  tariff: Tariff;
}

export interface InspectionRecord {
  contractSerialNumber: string;
  raveloInspectionElements?: { barcode?: string }[];
  zercInspectionElements?: { barcode?: string; 'ticket-number'?: string; 'product-id'?: string }[];
  wovQrCodeInspectionElement?: string;
}
