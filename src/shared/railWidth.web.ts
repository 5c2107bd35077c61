/** The tabs aren't there before the traveller has entered, or while questions cover them. */
export const railWidth = (): number => {
  const rail = document.getElementById('rail');
  return rail?.checkVisibility() ? rail.offsetWidth : 0;
};
