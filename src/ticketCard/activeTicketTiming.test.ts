import { connectTranslation, loadLanguage, type LanguageCode } from '@/utils/translate';
import { getAccessibilityTimeRemainingLabel, getProgress, isInLastMinute } from './activeTicketTiming';
import { getTimeRemainingText } from './ticketTexts';

const now = Date.parse('2027-01-01T10:00:00Z');
const at = (seconds: number) => new Date(now + seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each<[number, string, string, string]>([
  [-10, '0 sec', '0 seconds left', '0 sec'],
  [1, '1 sec', '1 second left', '1 sec'],
  [60, '1 min', '1 minute left', '1 min'],
  [3599, '59 min', '59 minutes left', '59 min'],
  [3600, '1 hour 0 min', '1 hour and 0 minutes left', '1 uur 0 min'],
  [7260, '2 hours 1 min', '2 hours and 1 minute left', '2 uur 1 min'],
  [90_000, '25 hours 0 min', '25 hours and 0 minutes left', '25 uur 0 min'],
])('%d seconds read "%s"', async (seconds, text, spoken, dutch) => {
  const read = async (language: LanguageCode) => {
    connectTranslation({ getCurrentLanguage: () => language, shouldShowTranslationKeys: () => false });
    await loadLanguage(language);
    return getTimeRemainingText(at(seconds));
  };
  expect(await read('nl')).toBe(dutch);
  expect(await read('en')).toBe(text);
  expect(getAccessibilityTimeRemainingLabel(at(seconds))).toBe(spoken);
});

test('progress goes by whole minutes, and the last stretch begins under two', () => {
  expect(getProgress({ validFrom: at(-1799), validUntil: at(1801) })).toBe(29 / 60);
  expect(getProgress({ validFrom: at(-10), validUntil: at(20) })).toBe(0);
  expect([120, 119, -500].map(seconds => isInLastMinute({ validUntil: at(seconds) }))).toEqual([
    false,
    true,
    true,
  ]);
});
