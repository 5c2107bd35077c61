import { Platform } from 'react-native';
import { Tolvia, type TolviaError, type TolviaLanguage } from '@/device/tolvia';
import { restart } from '@/device/updates';
import { createLogger } from '@/utils/logger';
import { forgetWallet } from '../forgetWallet';
import * as operators from './operators';
import {
  inUseTariffToActiveProducts,
  loadedTariffToBoughtProduct,
  tariffListToTolviaBuyableProducts,
} from './TolviaMapper';
import type { TolviaBuyableProduct } from './records';

const logger = createLogger('TolviaSDK');

export const MAX_INSTALL_RETRIES = 7;
export const INTERVAL_IN_MS_BETWEEN_INSTALL_RETRIES = 10_000;
export const MAX_CONNECT_RETRIES = 7;
export const INTERVAL_IN_MS_BETWEEN_CONNECT_RETRIES = 10_000;

/** Resolves to undefined if the step has failed, since others may still succeed. */
const attempt = async <Result>(step: string, action: () => Promise<Result>): Promise<Result | undefined> => {
  try {
    const result = await action();
    logger.debug(step);
    return result;
  } catch (error) {
    logger.error(`${step} failed`, error);
    return undefined;
  }
};

interface Service {
  serviceId: number | string;
  name?: string;
}

export const installService = () => attempt('installService', () => Tolvia.installService());

export const initialize = async () => {
  await attempt('setCredentials', () => Tolvia.setCredentials());
  const serviceList = await attempt('getServiceList', async (): Promise<Service[]> =>
    JSON.parse(await Tolvia.getServiceList()),
  );
  const installCode = await installService();
  const serviceInfo = await attempt(
    'getServiceContextInformation',
    async (): Promise<Service | undefined> => {
      const text = await Tolvia.getServiceContextInformation();
      return text ? JSON.parse(text) : undefined;
    },
  );
  logger.info('initialized', { serviceList, installCode, serviceInfo });
  return { serviceList, installCode, serviceInfo };
};

export const isValidWalletID = (walletId: string) => walletId.length === 19 && /[0-9]/.test(walletId);

export const createOrConnectUser = async (walletId: string): Promise<string | null> => {
  if (!isValidWalletID(walletId)) return null;
  try {
    await Tolvia.connectRemoteUser(walletId);
    return walletId;
  } catch {
    logger.debug('No such user yet');
  }
  try {
    await Tolvia.createRemoteUser(walletId);
    return walletId;
  } catch (error) {
    logger.error('Error when setting up wallet id', error);
    return null;
  }
};

let cachedTariffList: string | undefined;

export const getBuyableTolviaProducts = async (enableCache = true): Promise<TolviaBuyableProduct[]> => {
  if (!enableCache || !cachedTariffList) cachedTariffList = await Tolvia.getTariffList();
  const products = tariffListToTolviaBuyableProducts(JSON.parse(cachedTariffList));
  return products.length || !enableCache ? products : getBuyableTolviaProducts(false);
};

interface OrderRequest {
  articleCode: string;
  quantity: number;
}

export const createOrderForProduct = async ({
  articleCode,
  quantity,
}: OrderRequest): Promise<{ transactionId: string }> => {
  await Tolvia.clearBasket();
  await Tolvia.setBasket({ articleCode, contractTariffProvider: 5, quantity });
  const order = JSON.parse(await Tolvia.updateStatusOrder(2, 300, undefined, undefined, undefined));
  logger.debug('Created order', order.transactionId);
  return order;
};

export const loadProductOfSuccessfulOrderIntoWallet = async (transactionId: string) => {
  const result = await Tolvia.loadTariff(transactionId, 2, '');
  logger.debug(`Succesfully loaded tariff: ${transactionId}`);
  return result;
};

export const getBoughtProducts = async () =>
  loadedTariffToBoughtProduct(JSON.parse(await Tolvia.getLoadedTariffList()));

const hasKind = (error: unknown, kind: number) => {
  const { code, message = '' } = error as TolviaError;
  return (
    code === 'tvc-error' && new RegExp(`\\(TVCIOSLibrary\\.ErrorKindEnum \\w+ ${kind}\\.\\)`).test(message)
  );
};

const hasNumber = (number: number, message = '') => new RegExp(`errorCode=${number}(?!\\d)`).test(message);

/** The ticket isn't valid in this zone. */
export const isZoneError = (error: unknown) =>
  Platform.OS === 'ios' ? hasKind(error, 14) : hasNumber(21, (error as TolviaError | undefined)?.message);

/**
 * The wallet's account was deleted. Any other error says nothing about the wallet, whose tickets may still be valid: there
 * may be no connection. The number is that of the local network; phones don't offer these tickets yet.
 */
export const isUnknownWallet = (message?: string) => hasNumber(3, message);

/** iOS returns an error for an empty list. */
const isNoTicketsError = (error: unknown) => hasKind(error, 23);

export const getActiveTickets = async () => {
  try {
    const inUse = JSON.parse(await Tolvia.getInUseTariffList());
    return inUseTariffToActiveProducts(inUse, JSON.parse(await Tolvia.getInspectionTariffList()));
  } catch (error) {
    if (isNoTicketsError(error)) return [];
    throw error;
  }
};

interface Activation {
  type: operators.PTO;
  tariffId: number;
  contractSerialNumber: string;
  /** For operators that need the traveller's name. */
  encryptionKey?: string;
  firstName?: string;
  lastName?: string;
  pem?: string;
}

export const activateTolviaBoughtTicket = async (request: Activation): Promise<unknown> => {
  const { type, tariffId, contractSerialNumber } = request;
  const { encryptionKey = '', firstName = '', lastName = '', pem = '' } = request;
  const names = [encryptionKey, firstName, lastName, pem] as const;
  const validate = (networkId: number, ...given: typeof names) =>
    Tolvia.createValidation(tariffId, 1, contractSerialNumber, networkId, ...given);
  switch (type) {
    case 'QUVA':
      return validate(operators.QUVA_NETWORK_ID, '', '', '', '');
    case 'ZERL':
      return validate(operators.ZERL_NETWORK_ID, ...names);
    case 'RV':
      return validate(operators.RV_NETWORK_ID, ...names);
    case 'WOV':
      try {
        await validate(operators.WOV_NETWORK_ID, '', '', '', '');
      } catch (error) {
        logger.error('WOV validation failed', error);
        throw error;
      }
      return undefined;
    default:
      return undefined;
  }
};

const publicKeyOf = async (networkId: number) =>
  (await attempt('getPublicKeyForNetworkId', () => Tolvia.getPublicKeyForNetworkId(networkId))) ?? null;
export const getRaveloPublicKey = () => publicKeyOf(operators.RV_NETWORK_ID);
export const getZERLPublicKey = () => publicKeyOf(operators.ZERL_NETWORK_ID);

export const getQuvaBarcode = (contractSerialNumber: string) =>
  Tolvia.getQuveBarcode(contractSerialNumber, 1);

let spoken: TolviaLanguage | undefined;

/** Changes the language, and reloads the tickets for sale, whose texts depend on it. */
export const setTolviaLanguage = (language: TolviaLanguage) => {
  if (spoken !== language) cachedTariffList = undefined;
  spoken = language;
  Tolvia.setLanguage(language).catch(error => logger.info('The language could not be set', error));
};

/** Resets the partner's software to its initial state. */
export const resetTolviaSdk = async () => {
  await forgetWallet();
  await restart();
};

type Failure = Error | string | null | undefined;

/** A description of any error, for developers. */
export const getErrorMessage = (
  errors: Record<'install' | 'connect' | 'buyables' | 'boughts' | 'actives', Failure>,
) => {
  const { install, connect, buyables, boughts, actives } = errors;
  const set = Object.entries({ install, connect, buyables, boughts, actives })
    .filter(([, error]) => Boolean(error))
    .map(([name, error]) => [name, error instanceof Error ? error.message : error]);
  return set.length ? JSON.stringify({ errors: Object.fromEntries(set) }, null, 4) : undefined;
};
