import type { UnknownAction } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';

/**
 * The whole state, as every floor may know it. Each slice adds its part where it stands:
 * `declare module '@/store/state' { interface RootState { line: LineState } }`.
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the slices
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;
