let isAllowed = false;

/** Whether libraries may collect usage data by themselves. */
export const mayMeasure = () => isAllowed;

export const allowMeasuring = (isNowAllowed: boolean) => {
  isAllowed = isNowAllowed;
};
