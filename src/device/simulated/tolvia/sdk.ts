import { appendToFile, deleteFile, documentsDirectory, doesFileExist, readFile } from '../../files';
import type { TolviaBasket, TolviaEvents, TolviaLanguage, TolviaSdk } from '../../types/tolvia';
import { waitForScan } from './scanning';

/** The files in which the partner's software stores its data; deleting them resets it. */
const SERVICE = `${documentsDirectory}/default.realm`;
const USER = `${documentsDirectory}/TVC-user`;

const write = async (path: string, text: string) => {
  await deleteFile(path);
  await appendToFile(path, text);
};
const readUser = async () => ((await doesFileExist(USER)) ? readFile(USER) : '');

const fail = (message: string) => Object.assign(new Error(message), { code: 'tvc-error' });

const WOV = 4;
/** In milliseconds. */
const TIMEOUT = 20_000;

let basket: TolviaBasket | undefined;

const ask = async (language: TolviaLanguage, name: string, given: object = {}) => {
  const response = await fetch(`/joint-tickets/${name}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ wallet: await readUser(), language, ...given }),
    signal: AbortSignal.timeout(TIMEOUT),
  });
  const { answer, error } = await response.json().catch(() => ({}));
  if (!response.ok) throw fail(error ?? `The service answered ${response.status}`);
  return answer;
};

const askedCodes = new Map<string, string>();

export const sdkIn = (language: TolviaLanguage): TolviaSdk => {
  const call = (name: string, given?: object) => ask(language, name, given);
  const list = async (name: string) => {
    if (!(await doesFileExist(SERVICE))) throw fail('No service is installed');
    return JSON.stringify(await call(name));
  };
  const bind = (name: 'connectRemoteUser' | 'createRemoteUser') => async (wallet: string) => {
    await call(name, { wallet });
    await write(USER, wallet);
  };

  return {
    setCredentials: async () => undefined,
    getServiceList: async () => JSON.stringify(await call('getServiceList')),
    async installService() {
      const [service] = await call('getServiceList');
      await write(SERVICE, JSON.stringify(service));
      return 0;
    },
    getServiceContextInformation: async () => ((await doesFileExist(SERVICE)) ? readFile(SERVICE) : ''),
    connectRemoteUser: bind('connectRemoteUser'),
    createRemoteUser: bind('createRemoteUser'),
    getTariffList: () => list('getTariffList'),
    async clearBasket() {
      basket = undefined;
    },
    async setBasket(given) {
      basket = given;
    },
    async updateStatusOrder() {
      if (!basket) throw fail('The basket is empty');
      return JSON.stringify(await call('updateStatusOrder', basket));
    },
    loadTariff: transactionId => call('loadTariff', { transactionId }),
    getLoadedTariffList: () => list('getLoadedTariffList'),
    getInUseTariffList: () => list('getInUseTariffList'),
    getInspectionTariffList: () => list('getInspectionTariffList'),
    getPublicKeyForNetworkId: networkId => call('getPublicKeyForNetworkId', { networkId }),
    async createValidation(_tariffId, _count, contractSerialNumber, networkId, key, firstName, lastName) {
      const scanned =
        networkId === WOV ? await waitForScan().catch(error => Promise.reject(fail(error.message))) : '';
      await call('createValidation', { contractSerialNumber, networkId, key, firstName, lastName, scanned });
    },
    async getQuveBarcode(contractSerialNumber) {
      const code = await call('getQuveBarcode', { contractSerialNumber });
      askedCodes.set(contractSerialNumber, code);
      return code;
    },
    setLanguage: async () => undefined,
  };
};

/** Gate codes change every half minute. */
const LOOK_EVERY = 5000;

/** Reports every new code of the tickets whose code was requested. */
export const listen = (tell: (event: TolviaEvents['QUVE_BARCODE_UPDATE']) => void) => {
  const look = async () => {
    for (const [contract, before] of askedCodes) {
      const value = await ask('nl', 'getQuveBarcode', { contractSerialNumber: contract }).catch(() => before);
      if (value === before) continue;
      askedCodes.set(contract, value);
      tell({ contract, value });
    }
  };
  const timer = setInterval(() => void look(), LOOK_EVERY);
  return () => {
    clearInterval(timer);
    askedCodes.clear();
  };
};
