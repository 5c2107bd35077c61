import { distance, toPoint } from './geometry';
import type { Line, SearchHit, Stop } from './types';
import type { World } from './world';
import { wordsOf } from './words';

interface Entry {
  hit: SearchHit;
  words: string[];
}

/** Finds stops and lines in which a word starts with each of the typed words, ignoring accents and case. */
export const createSearch = (stops: Stop[], lines: Line[]): World['search'] => {
  const entries: Entry[] = [
    ...lines.map((line): Entry => ({
      hit: { kind: 'line', line },
      words: wordsOf(
        line.numberPublic,
        line.destination.nl,
        line.destination.fr,
        line.description.nl,
        line.description.fr,
      ),
    })),
    ...stops.map((stop): Entry => ({
      hit: { kind: 'stop', stop },
      words: wordsOf(
        stop.id,
        stop.name.nl,
        stop.name.fr,
        stop.street.nl,
        stop.street.fr,
        stop.town.name.nl,
        stop.town.name.fr,
      ),
    })),
  ];
  return (query, { near, only } = {}) => {
    const typed = wordsOf(query.slice(0, 100));
    if (!typed.length) return [];
    const here = near && toPoint(near);
    return entries
      .filter(
        ({ hit, words }) =>
          (!only || hit.kind === only) && typed.every(part => words.some(word => word.startsWith(part))),
      )
      .map(({ hit, words }) => ({
        hit,
        rank: rankOf(typed, words.slice(0, namesOf[hit.kind])),
        metres: here && hit.kind === 'stop' ? distance(here, toPoint(hit.stop.coordinate)) : 0,
      }))
      .sort((a, b) => a.rank - b.rank || a.metres - b.metres)
      .map(({ hit }) => hit);
  };
};

/** How many of the indexed words are part of the name: a line's number, or a stop's number and name. */
const namesOf = { line: 1, stop: 3 };

/** Exact matches first, then names that start with the text, then other matches. */
const rankOf = (typed: string[], names: string[]): number => {
  if (names[0] === typed[0]) return 0;
  return names.some(word => word.startsWith(typed[0]!)) ? 1 : 2;
};
