import type { PTO } from './operators';

export interface TolviaBuyableProductInfo {
  /** Distinguishes joint tickets in the payment. */
  type: 'TolviaBuyableProductInfo';
  id: string;
  name: string;
  buyableShortDescription: string;
  description: string;
  buyableLongDescription: string;
  /** In cents, for one ticket. */
  price: number;
  nrOfTickets: number;
  validityLabelAfterActivation: string;
  validityLabelAfterPurchase: string;
  articleCode: string;
}

export interface TolviaBuyableProduct {
  type: 'TolviaBuyableProduct';
  /** The partner's limit for this order. */
  orderAmountLimit: number;
  minTravellersLimit: number;
  maxTravellersLimit: number;
  productInfo: TolviaBuyableProductInfo;
}

export interface TolviaBoughtTicket {
  type: 'TolviaBoughtTicket';
  expires: string;
  /** The same for all tickets of a tariff. */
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
  /** "BASE64" is an image. */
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
  /** The operator for which it was activated last. */
  activatedForPto?: PTO;
  validFrom: string;
  validUntil: string;
  price: number;
  nrOfTicketsInProduct: number;
  code?: TolviaScannable;
  ticketNr?: string;
  productCode?: string;
}

/** The fields that the app uses. */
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

/** Android returns dates as texts, iOS as numbers. */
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
