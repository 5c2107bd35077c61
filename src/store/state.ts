import type { UnknownAction } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';

/**
 * The type of the whole state. Each slice declares its own part: `declare module '@/store/state' { interface
 * RootState { line: LineState } }`.
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the slices
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;
