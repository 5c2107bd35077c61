import { localPriceFormatter, localPriceFormatterCents } from './priceFormatters';

test.each([
  [250, undefined, '€ 2,50'],
  [100_000, undefined, '€ 1000,00'],
  [1000 / 3, undefined, '€ 3,33'],
  [250, 0, '€ 3'],
  [-150, undefined, '€ -1,50'],
])('%d cents with %s decimals read "%s"', (cents, decimals, text) => {
  expect(localPriceFormatterCents(cents, decimals)).toBe(text);
  expect(localPriceFormatter(cents / 100, decimals)).toBe(text);
});
