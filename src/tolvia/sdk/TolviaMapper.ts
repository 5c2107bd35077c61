import { addHours, addMinutes, isValid, parse, subHours } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { Platform } from 'react-native';
import { format } from '@/utils/dateUtils';
import { createLogger } from '@/utils/logger';
import { network } from '@/utils/networkClock';
import { truthy } from '@/utils/truthy';
import * as operators from './operators';
import type {
  ContractInUse,
  InspectionRecord,
  LoadedContract,
  Tariff,
  TariffList,
  TolviaActiveTicket,
  TolviaBoughtTicket,
  TolviaBuyableProduct,
  TolviaDate,
  TolviaScannable,
} from './records';

const logger = createLogger('TolviaMapper');

/** The time for transfers after the first activation. */
export const TRANSFER_MINUTES = 60;

/** The partner's value for a missing code; it must never be shown as one. */
export const UNKNOWN_CODE = 'unknown-qr-contents';

const FIRST_DAY_OF_APPLE = Date.UTC(2001, 0, 1);
const patterns = ['LLL d, yyyy hh:mm:ss a', 'LLL d, yyyy HH:mm:ss'];

/** In milliseconds, since the partner's clock may be slightly ahead. */
const TOLERANCE = 30_000;
const repeatedMoments = new Map<string, Date>();

/**
 * When summer time ends, an hour is repeated and its local times are ambiguous. The latest possible meaning is chosen
 * at the first reading, and kept.
 */
const latestMeaning = (text: string, reading: Date) => {
  const clock = format(reading, 'HH:mm');
  const meanings = [-1, 0, 1]
    .map(hours => addHours(reading, hours))
    .filter(moment => format(moment, 'HH:mm') === clock);
  if (meanings.length < 2) return reading;
  const known = repeatedMoments.get(text);
  const moment = known ?? meanings.findLast(one => +one < Date.now() + TOLERANCE) ?? reading;
  repeatedMoments.set(text, moment);
  return moment;
};

/** Texts are local times of the operator; numbers are seconds since 1 January 2001. */
export const parseTolviaDate = (date: TolviaDate): Date => {
  if (typeof date === 'number') return new Date(FIRST_DAY_OF_APPLE + date * 1000);
  if (typeof date !== 'string') {
    logger.debug('no date given, falling back to current time/date');
    return new Date();
  }
  const readings = patterns.map(pattern => parse(date, pattern, new Date(), { ...network, locale: enUS }));
  const reading = readings.find(isValid);
  if (!reading) {
    logger.warn('failed to parse... falling back to current time/date');
    return new Date();
  }
  return latestMeaning(date, new Date(reading.getTime()));
};

const articleOf = ({ tariffId, articles }: Pick<Tariff, 'tariffId' | 'articles'>) => {
  const article = articles.find(({ articleId }) => String(articleId) === String(tariffId)) ?? articles[0];
  if (!article) throw new Error('Unable to map, no article for tariff');
  return article;
};

export const tariffListToTolviaBuyableProducts = ({
  tariffList = [],
  nbEmptyContracts,
}: TariffList): TolviaBuyableProduct[] =>
  tariffList.map(tariff => {
    const { price, nbOfTicket, articleCode } = articleOf(tariff);
    return {
      type: 'TolviaBuyableProduct',
      orderAmountLimit: nbEmptyContracts,
      minTravellersLimit: 1,
      maxTravellersLimit: 1,
      productInfo: {
        type: 'TolviaBuyableProductInfo',
        id: String(tariff.tariffId),
        name: tariff.name,
        buyableShortDescription: tariff.name,
        description: tariff.tariffDescription,
        buyableLongDescription: tariff.tariffDescription,
        price: price || 0,
        nrOfTickets: nbOfTicket || 1,
        validityLabelAfterActivation: 'validityLabelAfterActivation',
        validityLabelAfterPurchase: 'validityLabelAfterPurchase',
        articleCode,
      },
    };
  });

/** On Android the partner's software returns this date, and only this one, an hour late. */
const endOf = (date: TolviaDate) => {
  const end = parseTolviaDate(date);
  return (Platform.OS === 'ios' ? end : subHours(end, 1)).toISOString();
};

export const loadedTariffToBoughtProduct = (contracts: LoadedContract[]): TolviaBoughtTicket[] =>
  contracts
    .map(({ tariff, ...contract }): TolviaBoughtTicket | undefined => {
      if (contract.remainingTicket <= 0) return undefined;
      return {
        type: 'TolviaBoughtTicket',
        expires: endOf(contract.endDateUsage),
        id: String(tariff.tariffId),
        contractSerialNumber: contract.contractSerialNumber,
        tariffId: tariff.tariffId,
        isActivatable: tariff.available,
        isCloseToExpiry: false,
        nrOfTicketsLeft: contract.remainingTicket,
        isInUse: contract.inUseIndicator,
        travellers: contract.maximumNumberOfPassenger,
        productInfo: {
          type: 'TolviaBoughtTicketInfo',
          id: String(tariff.tariffId),
          name: tariff.name,
          description: tariff.tariffDescription,
          validityLabelAfterActivation: String(tariff.travelDuration),
          validityLabelAfterPurchase: String(contract.endDateUsage),
          nrOfTickets: tariff.articles[0]?.nbOfTicket ?? 1,
        },
      };
    })
    .filter(truthy);

const codeOf = (networkId?: number, record?: InspectionRecord): TolviaScannable | undefined => {
  if (!record) return undefined;
  const code = (scanType: TolviaScannable['scanType'], data: string): TolviaScannable => ({
    type: 'TolviaScannable',
    scanType,
    data,
  });
  switch (networkId) {
    case operators.RV_NETWORK_ID:
      return code('QRCODE', record.raveloInspectionElements?.[0]?.barcode ?? '');
    case operators.ZERL_NETWORK_ID:
      return code('BASE64', record.zercInspectionElements?.[0]?.barcode ?? '');
    case operators.WOV_NETWORK_ID:
      return code('QRCODE', record.wovQrCodeInspectionElement ?? UNKNOWN_CODE);
    default:
      return undefined;
  }
};

export const inUseTariffToActiveProducts = (
  contracts: ContractInUse[],
  inspections: InspectionRecord[] = [],
): TolviaActiveTicket[] =>
  contracts.map(({ contractSerialNumber, firstValidationDate, eventNetworkId, tariff }) => {
    const record = inspections.find(one => one.contractSerialNumber === contractSerialNumber);
    const validFrom = parseTolviaDate(firstValidationDate);
    const [article] = tariff.articles;
    const element = record?.zercInspectionElements?.[0];
    return {
      type: 'TolviaActiveTicket',
      id: contractSerialNumber,
      tariffId: tariff.tariffId,
      name: tariff.name,
      description: tariff.tariffDescription,
      activatedForPto: operators.getPTOForNetworkID(eventNetworkId ?? operators.RV_NETWORK_ID),
      validFrom: validFrom.toISOString(),
      validUntil: addMinutes(validFrom, TRANSFER_MINUTES).toISOString(),
      price: article?.price ?? 0,
      nrOfTicketsInProduct: article?.nbOfTicket ?? 1,
      code: codeOf(eventNetworkId, record),
      ticketNr: element?.['ticket-number'],
      productCode: element?.['product-id'],
    };
  });
