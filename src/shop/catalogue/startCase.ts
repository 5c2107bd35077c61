/** For a screen reader, which would run the words of "10-rittenTicket" together: "10 Ritten Ticket". */
export const startCase = (text: string) =>
  (text.match(/\p{N}+|\p{Lu}+(?!\p{Ll})|\p{Lu}?[\p{Ll}\p{M}]+|\p{L}+/gu) ?? [])
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** "60 Minutess" is how the words are put together in every language; a single one goes without. */
export const countedName = (name: string, count: number) => `${startCase(name)}${count === 1 ? '' : 's'}`;
