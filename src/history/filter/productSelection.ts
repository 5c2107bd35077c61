import type { ProductInfo } from '@/backend/graphqlOperations';

/** Absent while every product is meant. */
export type ProductSelection = ProductInfo[] | undefined;

export const isSelected = (selection: ProductSelection, { id }: ProductInfo) =>
  !selection || selection.some(product => product.id === id);

/** Switches one product on or off; with the last missing one every product is meant again. */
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
