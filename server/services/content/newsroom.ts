import type { Clock } from '../../world';
import type { InLanguages } from '../../pages/page';
import { entries } from './entries';
import type { Entry } from './types';

export interface EmergencyMessage {
  title: InLanguages;
  description: InLanguages;
  /** The Dutch names of the tabs that show it; by default all. */
  tabs?: string[];
}

export interface Newsroom {
  entries(): Entry[];
  publish(message: EmergencyMessage): Entry;
  reset(): void;
}

export const createNewsroom = (clock: Clock): Newsroom => {
  let published: Entry[] = [];
  return {
    entries: () => [...entries, ...published],
    publish({ title, description, tabs }) {
      const entry: Entry = {
        id: `emergency-${published.length + 1}`,
        type: 'emergencyMessageMobileApp',
        createdAt: clock.now(),
        translated: { title, description },
        plain: tabs && { tabs },
      };
      published = [...published, entry];
      return entry;
    },
    reset: () => {
      published = [];
    },
  };
};
