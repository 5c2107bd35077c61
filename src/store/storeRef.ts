import type { AppDispatch, RootState } from './state';

interface HeldStore {
  getState: () => RootState;
  dispatch: AppDispatch;
  stopSaving?: () => void;
}

let held: HeldStore | undefined;

/** Called by `app/` when the store is created; a test may pass any part of one. */
export const setStore = (store: HeldStore) => {
  held = store;
};

const store = () => {
  if (!held)
    throw new Error('The store is asked for before it is made: ask inside a function, not while loading.');
  return held;
};

/** The state for code outside components; components use `useAppSelector`. */
export const getState = () => store().getState();

export const dispatch = ((action: Parameters<AppDispatch>[0]) => store().dispatch(action)) as AppDispatch;

/** Before a reset, which clears the storage and restarts the app. */
export const stopSaving = () => store().stopSaving?.();
