/** "€ 2,50". `Intl` would write another blank, and a separator for thousands. */
export const localPriceFormatter = (euros: number, decimals = 2) =>
  `€ ${euros.toFixed(decimals).replace('.', ',')}`;

export const localPriceFormatterCents = (cents: number, decimals = 2) =>
  localPriceFormatter(cents / 100, decimals);
