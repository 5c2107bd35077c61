export interface TolviaBasket {
  articleCode: string;
  contractTariffProvider: 5;
  quantity: number;
}

export type TolviaLanguage = 'nl' | 'fr' | 'en';

/** The partner's own names, misspelt ones too. Lists and records are JSON texts. */
export interface TolviaSdk {
  setCredentials: () => Promise<unknown>;
  getServiceList: () => Promise<string>;
  installService: () => Promise<string | number>;
  getServiceContextInformation: () => Promise<string | null>;
  connectRemoteUser: (walletId: string) => Promise<unknown>;
  createRemoteUser: (walletId: string) => Promise<unknown>;
  getTariffList: () => Promise<string>;
  clearBasket: () => Promise<unknown>;
  setBasket: (basket: TolviaBasket) => Promise<unknown>;
  updateStatusOrder: (
    status: 2,
    timeout: 300,
    first?: undefined,
    second?: undefined,
    third?: undefined,
  ) => Promise<string>;
  loadTariff: (transactionId: string, mode: 2, data: '') => Promise<unknown>;
  getLoadedTariffList: () => Promise<string>;
  getInUseTariffList: () => Promise<string>;
  getInspectionTariffList: () => Promise<string>;
  getPublicKeyForNetworkId: (networkId: number) => Promise<string>;
  createValidation: (
    tariffId: number,
    count: 1,
    contractSerialNumber: string,
    networkId: number,
    key: string,
    firstName: string,
    lastName: string,
    pem: string,
  ) => Promise<unknown>;
  getQuveBarcode: (contractSerialNumber: string, count: 1) => Promise<string | null>;
  setLanguage: (language: TolviaLanguage) => Promise<unknown>;
}

export interface TolviaEvents {
  QUVE_BARCODE_UPDATE: { contract: string; value: string };
}

/** The partner's errors are distinguished by their code and by their message. */
export interface TolviaError extends Error {
  code?: string;
}
