/** "D002 1ABC 1ABC 1ABC": as it is printed on the card. */
export const formatCardNumber = (text?: string | null) =>
  (text ?? '')
    .replace(/\s/g, '')
    .slice(0, 16)
    .match(/.{1,4}/gu)
    ?.join(' ') ?? '';
