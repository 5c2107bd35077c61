/** In English only, like all screens for developers. */
export const ageOf = (timestamp: number) => {
  const seconds = Math.round((Date.now() - timestamp) / 1000);
  return `${seconds} ${seconds === 1 ? 'second' : 'seconds'} ago`;
};
