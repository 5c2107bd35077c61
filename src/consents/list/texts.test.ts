import { fromBackendPurpose } from '../service/consentService';
import { decodeReferences } from './decodeReferences';

test.each([
  ['D&eacute;tours &amp; &Eacute;tapes&#8230;', 'Détours & Étapes…'],
  ['&lt;b&gt;1 &#x20AC;&lt;/b&gt;', '<b>1 €</b>'],
  ['&amp;lt; once only', '&lt; once only'],
  ['R&D; &unknown; &#0; &#99999999;', 'R&D; &unknown; &#0; &#99999999;'],
])('%s is read as %s', (written, read) => {
  expect(decodeReferences(written)).toBe(read);
});

test.each([
  ['ACTIVE', 'GIVEN'],
  ['NO_CONSENT', 'NOT_ASKED'],
  ['WITHDRAWN', 'REJECTED'],
  [undefined, 'REJECTED'],
])('the service says %s: the consent is %s', (TransactionStatus, status) => {
  const Languages = [{ Language: 'nl', Name: 'Locatie', Description: 'Waar je bent' }];
  expect(fromBackendPurpose({ Id: '1', Languages, Label: 'Location', TransactionStatus })).toEqual({
    id: '1',
    name: { nl: 'Locatie', en: '', fr: '' },
    description: { nl: 'Waar je bent', en: '', fr: '' },
    status,
  });
  expect(fromBackendPurpose({ Id: '1', Label: 'Location' }).name.fr).toBe('Location');
});
