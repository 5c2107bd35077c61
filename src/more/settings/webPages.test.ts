import { getPrivacyUrl, getTermsAndConditionsUrl } from './webPages';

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
