import type { ProductInfo } from '@/backend/graphqlOperations';

/** Undefined means all products. */
type ProductSelection = ProductInfo[] | undefined;

export const isSelected = (selection: ProductSelection, { id }: ProductInfo) =>
  !selection || selection.some(product => product.id === id);

/** Selects or deselects a product. If all are selected, the result is undefined. */
export const withProduct = (
  selection: ProductSelection,
  all: ProductInfo[],
  product: ProductInfo,
  isOn: boolean,
): ProductSelection => {
  if (!isOn) return (selection ?? all).filter(({ id }) => id !== product.id);
  const wanted = selection ?? [];
  return wanted.length === all.length - 1 ? undefined : [...wanted, product];
};
