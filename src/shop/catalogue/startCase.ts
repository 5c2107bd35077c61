/** Separates words for screen readers: "10-rittenTicket" becomes "10 Ritten Ticket". */
export const startCase = (text: string) =>
  (text.match(/\p{N}+|\p{Lu}+(?!\p{Ll})|\p{Lu}?[\p{Ll}\p{M}]+|\p{L}+/gu) ?? [])
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** For several, only the word "ticket" gets an "s", which is right in every language. Names such as "60 minutes" stay. */
export const countedName = (name: string, count: number) =>
  count === 1 ? startCase(name) : startCase(name).replace(/ticket\b/i, '$&s');
