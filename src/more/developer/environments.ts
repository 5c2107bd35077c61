import type { PreferencesState } from '@/store/preferences';

export type Environment = PreferencesState['backendForFrontendEnv'];

interface Option {
  name: string;
  letter: Environment;
  /** The configurations that support it; by default all. */
  types?: string[];
}

const options: Option[] = [
  { name: 'local', letter: 'L' },
  { name: 'dev', letter: 'D', types: ['dev'] },
  { name: 'acc', letter: 'A', types: ['uat'] },
  { name: 'staging', letter: 'S', types: ['prd', 'beta'] },
  { name: 'production', letter: 'P', types: ['prd', 'beta'] },
];

export const environmentsFor = (type: string) =>
  options.filter(({ types }) => !types || types.includes(type));

const letters: Partial<Record<string, Environment>> = { prd: 'P', beta: 'P', uat: 'A', dev: 'D' };

/** A local backend stays selected. */
export const letterFor = (type: string, current: Environment): Environment =>
  current === 'L' ? current : (letters[type] ?? current);
