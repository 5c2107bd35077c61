import type { UnknownAction } from 'redux';

type Row<State> = readonly [field: keyof State, type: string];

type Creators<State, Rows extends Record<string, Row<State>>> = {
  readonly [Name in keyof Rows]: (value: State[Rows[Name][0]]) => {
    type: Rows[Name][1];
    payload: State[Rows[Name][0]];
  };
};

/**
 * Action creators and reducer for actions that only store their payload in one field. Takes a table of `creator:
 * [field, action type]`.
 */
export const fieldActions =
  <State extends object>() =>
  <const Rows extends Record<string, Row<State>>>(rows: Rows) => {
    const fields = new Map(Object.values(rows).map(([field, type]) => [type, field]));
    const actions = Object.fromEntries(
      Object.entries(rows).map(([name, [, type]]) => [name, (payload: unknown) => ({ type, payload })]),
    ) as Creators<State, Rows>;
    const storeField = (state: State, action: UnknownAction): State => {
      const field = fields.get(action.type);
      return field === undefined ? state : { ...state, [field]: action.payload };
    };
    return { actions, storeField };
  };
