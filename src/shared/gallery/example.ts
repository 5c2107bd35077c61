import type { ReactElement } from 'react';

/** A shared component in its states, by the state's name. */
export interface Example {
  name: string;
  states: Record<string, ReactElement>;
}
