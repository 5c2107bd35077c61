import type { UnknownAction } from '@reduxjs/toolkit';
import type { BoughtProduct, ProductInfo } from '@/backend/graphqlOperations';

export interface Purchase {
  product: ProductInfo;
  amount: number;
  travellers: number;
}

export interface ActiveProductsPrediction {
  lastActivatedTimestamp: string;
  activatingProductsCounter: number;
  expectedActiveProducts: number;
}

export interface BoughtProductsPrediction {
  lastBoughtTimestamp: string;
  boughtProductsCounter: number;
  expectedBoughtProducts: number;
}

export interface ProductsState {
  isActivatingProduct: boolean;
  hasEverBoughtProducts: boolean;
  activeProductBlacklist: string[];
  isActiveProductsExpanded: boolean;
  isBoughtProductsExpanded: boolean;
  purchases: Purchase[];
  isBoughtProductsLoading: boolean;
  isBuyingProduct: boolean;
  hideLinkPaymentMethodBanner: boolean;
  hasSeenTransferProductsDialog: boolean;
  savedLicensePlate?: string;
  mostRecentSaldoCheckerCardNumber?: string;
  activeProductsPrediction?: ActiveProductsPrediction;
  boughtProductsPrediction?: BoughtProductsPrediction;
  boughtProducts?: BoughtProduct[];
  boughtProductsError?: string;
}

const initialState: ProductsState = {
  isActivatingProduct: false,
  hasEverBoughtProducts: false,
  activeProductBlacklist: [],
  isActiveProductsExpanded: false,
  isBoughtProductsExpanded: true,
  purchases: [],
  isBoughtProductsLoading: false,
  isBuyingProduct: false,
  hideLinkPaymentMethodBanner: false,
  hasSeenTransferProductsDialog: false,
  savedLicensePlate: undefined,
  mostRecentSaldoCheckerCardNumber: undefined,
};

/** What described a request of the run that ended. */
const idle = {
  isActivatingProduct: false,
  boughtProducts: undefined,
  boughtProductsError: undefined,
  isBoughtProductsLoading: false,
  isBuyingProduct: false,
};

export const ProductsReducer = (state = initialState, action: UnknownAction): ProductsState => {
  switch (action.type) {
    case 'BOOT':
      return { ...state, ...idle };
    case 'LOG_OUT':
      return {
        ...state,
        ...idle,
        purchases: [],
        activeProductsPrediction: undefined,
        boughtProductsPrediction: undefined,
      };
    default:
      return state;
  }
};
