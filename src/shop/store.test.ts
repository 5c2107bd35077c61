import { ProductsReducer, productsActions, type Purchase } from './store';

const now = Date.parse('2027-01-01T10:00:00Z');
const at = (seconds: number) => new Date(now + seconds * 1000).toISOString();

const purchase = { product: { id: 'ML' }, travellers: 1 } as Purchase;

test('signing out forgets the account, a start forgets requests, and the phone keeps its own', () => {
  const prediction = {
    lastActivatedTimestamp: at(0),
    activatingProductsCounter: 1,
    expectedActiveProducts: 1,
  };
  const before = [
    productsActions.setSavedLicensePlate('1-abc-234'),
    productsActions.addProductToBlacklist('used'),
    productsActions.addProductToPurchaseHistory(purchase),
    productsActions.setActiveProductsPrediction(prediction),
    productsActions.setBoughtProducts([]),
    productsActions.setIsActivatingProduct(true),
  ].reduce(ProductsReducer, undefined);
  expect(ProductsReducer(before, { type: 'BOOT' })).toMatchObject({
    isActivatingProduct: false,
    boughtProducts: undefined,
    activeProductsPrediction: prediction,
    purchases: [purchase],
  });
  expect(ProductsReducer(before, { type: 'LOG_OUT' })).toMatchObject({
    savedLicensePlate: '1-ABC-234',
    activeProductBlacklist: ['used'],
    activeProductsPrediction: undefined,
    purchases: [],
  });
});
