const LONGEST = 21;
const SHORTEST = 7;

/** Formats a code as it is printed, for example "ABC D123…". */
export const formatVoucherCode = (text: string) => {
  const signs = text.replace(/[^a-z0-9]/gi, '').toUpperCase();
  return (signs.length > 3 ? `${signs.slice(0, 3)} ${signs.slice(3)}` : signs).slice(0, LONGEST);
};

export const isLongEnough = (formatted: string) => formatted.length >= SHORTEST;

export const getSanitizedVoucherCode = (formatted: string) => formatted.replace(/\s/g, '');
