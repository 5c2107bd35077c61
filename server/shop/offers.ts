import type { BuyableProduct, ProductSection, SubscribableProduct } from '@/backend/graphqlOperations';
import { text } from '../tickets/product';
import { products } from '../tickets/products';

export interface Offer {
  productId: string;
  /** The minimum and maximum number of travellers per ticket. */
  travellers?: [least: number, most: number];
  /** The maximum per day. */
  perDay?: number;
  promotion?: BuyableProduct['promotion'];
}

const USUAL_PER_DAY = 10;

const shelves = [
  {
    title: text('Tickets', 'Tickets', 'Tickets'),
    offers: [
      { productId: 'M60' },
      {
        productId: 'ML',
        promotion: {
          code: 'SPRING',
          originalPrice: 2000,
          description: text('Lenteactie', 'Action de printemps', 'Spring offer'),
        },
      },
      { productId: 'M1D', perDay: 3 },
      { productId: 'MTR', perDay: 1 },
    ] as Offer[],
  },
  {
    title: text('Samen reizen', 'Voyager ensemble', 'Travelling together'),
    offers: [
      { productId: 'MGR', travellers: [1, 5] },
      { productId: 'MDU', travellers: [2, 2] },
    ] as Offer[],
  },
  {
    title: text('Op uitstap', 'En excursion', 'A day out'),
    offers: [
      { productId: 'PR1', perDay: 1 },
      { productId: 'MEV', perDay: 0 },
    ] as Offer[],
  },
];

/** Ignored by versions of the app that can't sell it. */
const subscription: SubscribableProduct = {
  __typename: 'SubscribableProduct',
  id: 'YEAR',
  name: text('Jaarabonnement', 'Abonnement annuel', 'Yearly subscription'),
};

/** Tickets paid for by the city and by the villages. */
export const municipalOffers = {
  city: [{ productId: 'DCY' }, { productId: 'DSC', perDay: 2 }] as Offer[],
  villages: [{ productId: 'DVI' }] as Offer[],
};

const offers = [...shelves.flatMap(shelf => shelf.offers), ...Object.values(municipalOffers).flat()];
export const offerOf = (productId: string) => offers.find(offer => offer.productId === productId);

export const leftToday = ({ perDay = USUAL_PER_DAY }: Offer, boughtToday: number) =>
  Math.max(0, perDay - boughtToday);

const reasonFor = ({ perDay = USUAL_PER_DAY }: Offer) =>
  perDay === 0
    ? text('Dit ticket is uitverkocht.', 'Ce ticket est épuisé.', 'This ticket is sold out.')
    : text(
        `Je kunt er ${perDay} per dag kopen.`,
        `Vous pouvez en acheter ${perDay} par jour.`,
        `You can buy ${perDay} of these a day.`,
      );

/**
 * Converts an offer for the shop. `boughtToday` returns how many of a product the account has bought since midnight.
 */
export const buyable = (offer: Offer, boughtToday: (productId: string) => number): BuyableProduct => {
  const [least, most] = offer.travellers ?? [1, 1];
  const limit = leftToday(offer, boughtToday(offer.productId));
  return {
    __typename: 'BuyableProduct',
    productInfo: products[offer.productId]!.info,
    orderLimit: limit,
    orderAmountLimit: { limit, reason: reasonFor(offer) },
    minTravellersLimit: least,
    maxTravellersLimit: most,
    promotion: offer.promotion ?? null,
  };
};

export const sectionsFor = (boughtToday: (productId: string) => number): ProductSection[] =>
  shelves.map(({ title, offers: onIt }, index) => ({
    title,
    items: [...onIt.map(offer => buyable(offer, boughtToday)), ...(index ? [] : [subscription])],
  }));
