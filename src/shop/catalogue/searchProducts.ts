import type { BuyableProduct } from '@/backend/graphqlOperations';
import { getPropertyForLanguage } from '@/utils/translate';

/** Searches names and descriptions in the current language. */
export const searchProducts = (products: readonly BuyableProduct[], query: string) => {
  const wanted = query.toLowerCase();
  return products.filter(({ productInfo }) =>
    [productInfo?.name, productInfo?.description].some(text =>
      (getPropertyForLanguage(text) || '').toLowerCase().includes(wanted),
    ),
  );
};
