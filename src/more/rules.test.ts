import { setTexts } from '@/utils/translate';
import { en } from '@/utils/texts/en';
import { describeFailure } from './developer/checkStatus';
import { environmentsFor, letterFor } from './developer/environments';
import { isSystemUnsupported } from './menu/isSystemUnsupported';
import { isWrongWord } from './profile/keyword';
import { findErrors, hasChanged, toInput } from './profile/profileInput';
import { isCodeWord } from './settings/build/isCodeWord';
import { derriveDepartureAlertTimeText } from './settings/derriveDepartureAlertTimeText';
import { getPrivacyUrl, getTermsAndConditionsUrl } from './settings/webPages';

setTexts('en', en);

test.each([
  ['DELET', false],
  ['delete', true],
  ['DELETE', false],
  ['DELETE ', true],
])('"%s" is wrong for DELETE: %s', (typed, isWrong) => expect(isWrongWord(typed, 'DELETE')).toBe(isWrong));

test.each([
  ['lanternfog', 'lanternfog', true],
  ['LANTERNFOG', 'lanternfog', false],
  ['', '', false],
])('"%s" opens the door of "%s": %s', (entered, word, opens) =>
  expect(isCodeWord(entered, word)).toBe(opens),
);

test.each([
  [null, 'No notification'],
  [0, 'At the start'],
  [5, '5 minutes before'],
])('a reminder at %s reads %s', (minutes, text) => expect(derriveDepartureAlertTimeText(minutes)).toBe(text));

test.each([
  ['ios', '12.5', true],
  ['ios', '13.0', false],
  ['android', 9, false],
])('%s %s is out of date: %s', (system, version, isOld) =>
  expect(isSystemUnsupported(system, version)).toBe(isOld),
);

test('the legal pages stand where the website has them', () => {
  const ends = (['nl', 'fr', 'en'] as const).map(language =>
    [getTermsAndConditionsUrl(language), getPrivacyUrl(language)].map(url =>
      url.replace(/^.*?(?=\/(?:reis|nl|fr|en))/, ''),
    ),
  );
  expect(ends).toEqual([
    ['/reisvoorwaarden', '/nl/voettekst/privacy.html'],
    ['/reisvoorwaarden-fr', '/fr/voettekst/privacy.html'],
    ['/reisvoorwaarden-eng', '/en/voettekst/privacy.html'],
  ]);
});

describe('the personal data', () => {
  const ann = { givenName: 'Ann', familyName: null, birthday: null };

  test('a name can change but not vanish, and a missing one may stay missing', () => {
    expect(findErrors(ann, { ...ann, givenName: '  ' })).toEqual({
      givenName: 'verify_name_no_firstname_entered',
    });
    expect(findErrors(ann, { ...ann, givenName: 'Anna' })).toEqual({});
  });

  test('what nobody touched is left out, for another phone may have changed it, and blanks are cut', () => {
    expect(toInput(ann, { ...ann, givenName: ' Anna ' })).toEqual({ givenName: 'Anna' });
    expect(toInput(ann, { ...ann, familyName: '' })).toEqual({ familyName: '' });
    expect([hasChanged(ann, { ...ann }), hasChanged(ann, { ...ann, givenName: 'Ann ' })]).toEqual([
      false,
      true,
    ]);
  });
});

describe('the environments', () => {
  test.each([
    ['uat', 'P', 'A', ['local', 'acc']],
    ['beta', 'D', 'P', ['local', 'staging', 'production']],
    ['dev', 'L', 'L', ['local', 'dev']],
  ] as const)('of %s, coming from %s', (type, before, after, names) => {
    expect(letterFor(type, before)).toBe(after);
    expect(environmentsFor(type).map(({ name }) => name)).toEqual(names);
  });

  test('a failure tells neither the key nor the address that carries it', () => {
    const error = new Error('https://bff.example/status?key=ABCDEFGHIJ did not answer (ABCDEFGHIJ)');
    const text = describeFailure(Object.assign(error, { response: { status: 503 } }), 'ABCDEFGHIJ');
    expect(text).toContain('503');
    expect(text).not.toMatch(/ABCDEFGHIJ|bff\.example/);
  });
});
