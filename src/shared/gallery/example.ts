import type { ReactElement } from 'react';

/** A shared component in its states, by name of the state. */
export interface Example {
  name: string;
  states: Record<string, ReactElement>;
}
