/** In groups as on the card, for example "D002 1ABC 1ABC 1ABC". */
export const formatCardNumber = (text?: string | null) =>
  (text ?? '')
    .replace(/\s/g, '')
    .slice(0, 16)
    .match(/.{1,4}/gu)
    ?.join(' ') ?? '';
