import { en } from '@/utils/texts/en';
import { setTexts } from '@/utils/translate';
import { derriveDepartureAlertTimeText } from './derriveDepartureAlertTimeText';

setTexts('en', en);

test.each([
  [null, 'No notification'],
  [0, 'At the start'],
  [5, '5 minutes before'],
])('a reminder at %s reads %s', (minutes, text) => expect(derriveDepartureAlertTimeText(minutes)).toBe(text));
