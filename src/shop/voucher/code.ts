const MAX_LENGTH = 21;
const MIN_LENGTH = 7;

/** Formats a code as it is printed, for example "ABC D123…". */
export const formatVoucherCode = (text: string) => {
  const signs = text.replace(/[^a-z0-9]/gi, '').toUpperCase();
  return (signs.length > 3 ? `${signs.slice(0, 3)} ${signs.slice(3)}` : signs).slice(0, MAX_LENGTH);
};

export const isLongEnough = (formatted: string) => formatted.length >= MIN_LENGTH;

export const getSanitizedVoucherCode = (formatted: string) => formatted.replace(/\s/g, '');
