import type { UnknownAction } from 'redux';
import type { RootState } from '@/store/state';
import type { BoughtProduct, ProductInfo } from '@/backend/graphqlOperations';
import { fieldActions } from '@/store/fieldActions';

/** A paid purchase. */
export interface Purchase {
  product: ProductInfo;
  amount: number;
  travellers: number;
}

/** The expected active tickets that the server doesn't list yet. */
export interface ActiveProductsPrediction {
  lastActivatedTimestamp: string;
  /** How many are still missing. */
  activatingProductsCounter: number;
  /** The expected total number of active tickets. */
  expectedActiveProducts: number;
}

/** The expected bought tickets that the server doesn't list yet. */
export interface BoughtProductsPrediction {
  lastBoughtTimestamp: string;
  boughtProductsCounter: number;
  expectedBoughtProducts: number;
}

interface ProductsState {
  /** Only one ticket can be activated at a time. */
  isActivatingProduct: boolean;
  hasEverBoughtProducts: boolean;
  /** The ids of expired tickets that the traveller has dismissed. */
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

declare module '@/store/state' {
  interface RootState {
    products: ProductsState;
  }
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

const { actions, storeField } = fieldActions<ProductsState>()({
  setIsActivatingProduct: ['isActivatingProduct', 'products/SET_IS_ACTIVATING_PRODUCT'],
  setIsBuyingProduct: ['isBuyingProduct', 'products/SET_IS_BUYING_PRODUCT'],
  setHasEverBoughtProducts: ['hasEverBoughtProducts', 'products/SET_HAS_EVER_BOUGHT_PRODUCTS'],
  setIsActiveProductsExpanded: ['isActiveProductsExpanded', 'products/SET_ACTIVE_PRODUCTS_EXPANDED'],
  setIsBoughtProductsExpanded: ['isBoughtProductsExpanded', 'products/SET_BOUGHT_PRODUCTS_EXPANDED'],
  setActiveProductsPrediction: ['activeProductsPrediction', 'products/SET_ACTIVE_PRODUCTS_PREDICTION'],
  setBoughtProductsPrediction: ['boughtProductsPrediction', 'products/SET_BOUGHT_PRODUCTS_PREDICTION'],
  setBoughtProducts: ['boughtProducts', 'products/SET_BOUGHT_PRODUCTS'],
  setIsBoughtProductsLoading: ['isBoughtProductsLoading', 'products/SET_IS_BOUGHT_PRODUCTS_LOADING'],
  setBoughtProductsError: ['boughtProductsError', 'products/SET_BOUGHT_PRODUCTS_ERROR'],
  setHideLinkPaymentMethodBanner: [
    'hideLinkPaymentMethodBanner',
    'products/SET_HIDE_LINK_PAYMENT_METHOD_BANNER',
  ],
  setMostRecentSaldoCheckerCardNumber: [
    'mostRecentSaldoCheckerCardNumber',
    'products/SET_MOST_RECENT_SALDO_CHECKER_CARD_NUMBER',
  ],
});

export const productsActions = {
  ...actions,
  addProductToBlacklist: (id: string) =>
    ({ type: 'products/ADD_PRODUCT_TO_BLACKLIST', payload: id }) as const,
  addProductToPurchaseHistory: (purchase: Purchase) =>
    ({ type: 'products/ADD_PRODUCT_TO_PURCHASE_HISTORY', payload: purchase }) as const,
  setSavedLicensePlate: (plate: string) =>
    ({ type: 'products/SET_SAVED_LICENSE_PLATE', payload: plate.toUpperCase() }) as const,
  resetActiveProductsPrediction: () => ({ type: 'products/RESET_ACTIVE_PRODUCTS_PREDICTION' }) as const,
  resetBoughtProductsPrediction: () => ({ type: 'products/RESET_BOUGHT_PRODUCTS_PREDICTION' }) as const,
  resetBoughtProducts: () => ({ type: 'products/RESET_BOUGHT_PRODUCTS' }) as const,
};

type OwnAction = ReturnType<
  (typeof productsActions)[Exclude<keyof typeof productsActions, keyof typeof actions>]
>;
type ProductsAction = OwnAction | { readonly type: 'BOOT' | 'LOG_OUT' };

/** The state of requests, which is reset at each start. */
const idle = {
  isActivatingProduct: false,
  boughtProducts: undefined,
  boughtProductsError: undefined,
  isBoughtProductsLoading: false,
  isBuyingProduct: false,
};

export const ProductsReducer = (state = initialState, unknownAction: UnknownAction): ProductsState => {
  const action = unknownAction as ProductsAction;
  switch (action.type) {
    case 'products/ADD_PRODUCT_TO_BLACKLIST':
      return { ...state, activeProductBlacklist: [...state.activeProductBlacklist, action.payload] };
    case 'products/ADD_PRODUCT_TO_PURCHASE_HISTORY':
      return { ...state, purchases: [...state.purchases, action.payload] };
    case 'products/SET_SAVED_LICENSE_PLATE':
      return { ...state, savedLicensePlate: action.payload };
    case 'products/RESET_ACTIVE_PRODUCTS_PREDICTION':
      return { ...state, activeProductsPrediction: undefined };
    case 'products/RESET_BOUGHT_PRODUCTS_PREDICTION':
      return { ...state, boughtProductsPrediction: undefined };
    case 'products/RESET_BOUGHT_PRODUCTS':
      return { ...state, boughtProducts: undefined };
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
      return storeField(state, unknownAction);
  }
};

const field =
  <Name extends keyof ProductsState>(name: Name) =>
  ({ products }: RootState): ProductsState[Name] =>
    products[name];

export const productsSelectors = {
  getIsActivatingProduct: field('isActivatingProduct'),
  getActiveProductsBlacklist: field('activeProductBlacklist'),
  getHasEverBoughtProducts: field('hasEverBoughtProducts'),
  getIsActiveProductsExpanded: field('isActiveProductsExpanded'),
  getIsBoughtProductsExpanded: field('isBoughtProductsExpanded'),
  getPurchases: field('purchases'),
  getActiveProductsPrediction: field('activeProductsPrediction'),
  getBoughtProductsPrediction: field('boughtProductsPrediction'),
  getBoughtProducts: field('boughtProducts'),
  getIsBoughtProductsLoading: field('isBoughtProductsLoading'),
  getIsBuyingProduct: field('isBuyingProduct'),
  getBoughtProductsError: field('boughtProductsError'),
  getHideLinkPaymentMethodBanner: field('hideLinkPaymentMethodBanner'),
  getSavedLicensePlate: field('savedLicensePlate'),
  getMostRecentSaldoCheckerCardNumber: field('mostRecentSaldoCheckerCardNumber'),
};
