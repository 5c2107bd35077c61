import { getAccessToken, getFreshAccessToken } from '@/account/keychain';
import { bffBaseHeaders, getBFFBaseURL } from '@/backend/bffBaseUrl';
import type { ProductHistoryItem, ProductHistoryYear, ProductInfo } from '@/backend/graphqlOperations';
import { deleteFile, documentsDirectory, downloadFile } from '@/device/files';
import type { TicketHistoryFilter } from '@/navigation/params';
import { endOfDayInBelgium, startOfDayInBelgium } from '@/utils/dateUtils';

export type { TicketHistoryFilter };

export type ActiveFilterElement =
  { type: 'from'; date: Date } | { type: 'to'; date: Date } | { type: 'product'; productInfo: ProductInfo };

/** Dates include the whole day in the operator's time zone. */
const matcherOf = ({ fromDate, toDate, products }: TicketHistoryFilter) => {
  const from = fromDate ? startOfDayInBelgium(fromDate).getTime() : -Infinity;
  const to = toDate ? endOfDayInBelgium(toDate).getTime() : Infinity;
  const ids = products?.map(({ id }) => id);
  return ({ purchaseTs, productInfo }: ProductHistoryItem) => {
    const bought = Date.parse(purchaseTs ?? '');
    return !(bought < from) && !(bought > to) && (!ids || ids.includes(productInfo?.id ?? ''));
  };
};

/** Keeps the server's order, and drops months and years without tickets. */
export const applyFilter = (
  history: readonly ProductHistoryYear[],
  filter: TicketHistoryFilter,
): ProductHistoryYear[] => {
  const matches = matcherOf(filter);
  return history
    .map(year => ({
      ...year,
      months: (year.months ?? [])
        .map(month => ({ ...month, products: (month.products ?? []).filter(matches) }))
        .filter(({ products }) => products.length),
    }))
    .filter(({ months }) => months.length);
};

export const isFilterActive = ({ fromDate, toDate, products }: TicketHistoryFilter) =>
  Boolean(fromDate || toDate || products);

export const getActiveFilterElements = ({
  fromDate,
  toDate,
  products = [],
}: TicketHistoryFilter): ActiveFilterElement[] => [
  ...(fromDate ? [{ type: 'from', date: fromDate } as const] : []),
  ...(toDate ? [{ type: 'to', date: toDate } as const] : []),
  ...products.map(productInfo => ({ type: 'product', productInfo }) as const),
];

/** Removes one filter. Removing the last product means all products. */
export const withoutElement = (
  filter: TicketHistoryFilter,
  element: ActiveFilterElement,
): TicketHistoryFilter => {
  if (element.type === 'from') return { ...filter, fromDate: undefined };
  if (element.type === 'to') return { ...filter, toDate: undefined };
  const products = filter.products?.filter(({ id }) => id !== element.productInfo.id);
  return { ...filter, products: products?.length ? products : undefined };
};

export const isEverythingSelected = (products: readonly ProductHistoryItem[], selected: readonly string[]) =>
  products.every(({ id }) => selected.includes(id));

/** Without duplicates, in the order of their first appearance. */
export const getAllProductsInHistory = (history?: readonly ProductHistoryYear[] | null): ProductInfo[] => {
  const all = (history ?? [])
    .flatMap(({ months }) => months ?? [])
    .flatMap(({ products }) => products ?? [])
    .flatMap(({ productInfo }) => productInfo ?? []);
  return all.filter(({ id }, index) => all.findIndex(other => other.id === id) === index);
};

const exportPath = `${documentsDirectory}/ravelo-ticket-historiek.pdf`;

/** Called at a sign-out, since the document contains the name and all rides of the traveller. */
export const deleteExport = () => deleteFile(exportPath);

/** Downloads a PDF with the selected tickets, replaces the previous one, and returns its path. */
export const downloadPDF = async (ids: readonly string[]): Promise<string> => {
  const url = `${getBFFBaseURL()}/products/history/pdf?ids=${encodeURIComponent(ids.join(','))}`;
  const download = (token?: string) =>
    downloadFile(url, exportPath, { Authorization: `Bearer ${token}`, ...bffBaseHeaders });
  const held = getAccessToken();
  try {
    await download(held);
  } catch (error) {
    const renewed = await getFreshAccessToken();
    if (renewed === held) throw error;
    await download(renewed);
  }
  if (getAccessToken()) return exportPath;
  await deleteExport();
  throw new Error('Signed out before the document came');
};
