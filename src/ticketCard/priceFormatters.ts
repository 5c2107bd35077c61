/** For example "€ 2,50". `Intl` would use another space and add a thousands separator. */
export const localPriceFormatter = (euros: number, decimals = 2) =>
  `€ ${euros.toFixed(decimals).replace('.', ',')}`;

export const localPriceFormatterCents = (cents: number, decimals = 2) =>
  localPriceFormatter(cents / 100, decimals);
