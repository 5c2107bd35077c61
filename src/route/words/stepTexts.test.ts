import { en } from '@/utils/texts/en';
import { nl } from '@/utils/texts/nl';
import { setTexts } from '@/utils/translate';
import { getDistanceText, getDurationText } from './stepTexts';

test.each([
  [en, 0, '0 metres'],
  [en, 999, '999 metres'],
  [en, 1000, '1.0 km'],
  [en, 1949, '1.9 km'],
  [nl, 1500, '1.5 km'],
])('%# a distance is written as %s', (texts, metres, text) => {
  setTexts(texts === nl ? 'nl' : 'en', texts);
  expect(getDistanceText(metres)).toBe(text);
});

test.each([
  [en, 59, '59 min'],
  [en, 60, '1 hour'],
  [en, 61, '1 hour 1 min'],
  [en, 120, '2 hours'],
  [en, 135, '2 hours 15 min'],
  [nl, 60, '1 uur'],
])('%# a duration is written as %s', (texts, minutes, text) => {
  setTexts(texts === nl ? 'nl' : 'en', texts);
  expect(getDurationText(minutes)).toBe(text);
});
