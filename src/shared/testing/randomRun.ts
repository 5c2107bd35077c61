let seed = 1;
/** A number from 0 to 1. The numbers are the same each time the test is run. */
export const random = () => {
  seed = (seed * 48_271) % 2_147_483_647;
  return seed / 2_147_483_647;
};

/** For tests in which anything happens in any order: chooses what happens next, and notes it. */
export const createRandomRun = () => {
  const log: (string | number)[] = [];
  let failure = '';
  return {
    log,
    choose: <Option extends string | number>(...options: Option[]) => {
      const option = options[Math.floor(random() * options.length)]!;
      log.push(option);
      return option;
    },
    /** Keeps the first broken rule, with all that led to it. Nothing is thrown, since the code under test catches errors. */
    fail: (rule: string) => {
      failure ||= `${rule}: ${log.join(', ')}`;
    },
    getFailure: () => failure,
  };
};
