let isAllowed = false;

/** Whether the traveller lets libraries count by themselves what is done with them. */
export const mayMeasure = () => isAllowed;

export const allowMeasuring = (isNowAllowed: boolean) => {
  isAllowed = isNowAllowed;
};
