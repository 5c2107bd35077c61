/** Separates words for screen readers: "10-rittenTicket" becomes "10 Ritten Ticket". */
export const startCase = (text: string) =>
  (text.match(/\p{N}+|\p{Lu}+(?!\p{Ll})|\p{Lu}?[\p{Ll}\p{M}]+|\p{L}+/gu) ?? [])
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** Appends an "s" for several, in every language, unless the name is a plural already, such as "60 minutes". */
export const countedName = (name: string, count: number) =>
  `${startCase(name)}${count === 1 || /(s|en)$/i.test(name) ? '' : 's'}`;
