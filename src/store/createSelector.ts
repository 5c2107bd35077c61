import type { RootState } from './state';

/** A memoised selector: the same result until one of its inputs changes. */
export const createSelector = <const Inputs extends readonly unknown[], Result>(
  read: (state: RootState) => Inputs,
  make: (...inputs: Inputs) => Result,
) => {
  let last: { inputs: Inputs; result: Result } | undefined;
  return (state: RootState): Result => {
    const inputs = read(state);
    if (!last?.inputs.every((input, index) => input === inputs[index])) {
      last = { inputs, result: make(...inputs) };
    }
    return last.result;
  };
};
